/*
 * Italian texts for the sign-in popup and the preview of a sharing group. The keys, including the
 * numbered `item` entries, must be those of the English object or compilation fails. The strings
 * themselves are free, apart from the placeholders and the `<2>` tags they carry.
 */
import type en from './en';

/**
 * “Entra nel gruppo” in the first step of `HowWork` repeats the label in
 * `SharingPreviewPanel.join`, so a new label needs an edit in both places. `description_vaultlet`
 * has to repeat the sentence about access from `description`, because it is a complete text of its
 * own. The `<2>` tags enclose just the part they apply to: in `admin-info-trust`, the percent sign
 * is inside and the word "Affidabilità" outside. The 25 days for a refund are plain text here, not
 * a placeholder.
 */
export default {
  'sing-in': 'Accedi',
  'sing-up': 'Registrati',
  RegisterOrLoginPopup: {
    title: '',
    'title_/sharings/pending': 'Gestisci i tuoi gruppi',
    'title_/social': 'Gestisci i tuoi contatti',
    description: '',
    'description_/sharings/pending': 'Qui puoi gestire i gruppi che condividi.',
    'description_/social': 'Qui puoi gestire i tuoi contatti.',
    description2: 'Registrati o accedi per continuare.',
    register: 'Registrati',
    login: 'Hai già un account?',
    join: 'Accedi',
  },
  SharingPreviewPanel: {
    caption: 'Dividi il costo di',
    close: 'Chiudi',
    frequency: 'Abbonamento:',
    frequency_monthly: 'Abbonamento mensile:',
    frequency_annual: 'Abbonamento annuale:',
    join: 'Entra nel gruppo',
    priceDetails: '',
    priceDetails_monthly: 'Pagherai {{price}} al mese per accedere a {{title}}.',
    priceDetails_annual: 'Pagherai {{price}} all’anno per accedere a {{title}}.',
    priceDetailsMessage: 'Nessun vincolo: puoi lasciare il gruppo quando vuoi.',
    admin: 'Admin',
    'admin-activity-last-access-title': 'Ultimo accesso:',
    'admin-info-trust': 'Affidabilità: <2>{{trust}}%</2>',
    'admin-info-email': 'Email verificata',
    'admin-info-cellphone': 'Numero di telefono verificato',
    'admin-info-document': 'Documento verificato',
    yes: 'Sì',
    no: 'No',
    joiners: 'Partecipanti:',
    'action-how': 'Come funziona la condivisione',
    'action-info': 'Informazioni su {{ serviceName }}',
    'action-admin': 'Con chi condividerai',
    'other-questions': 'Hai altre domande?',
    HowWork: {
      title: 'Come funziona la condivisione',
      item: {
        0: {
          title: 'Entrare è semplice!',
          description:
            'Tocca “Entra nel gruppo” qui sotto e registrati. Invia la tua richiesta e paga la tua quota di {{ price }}',
        },
        1: {
          title: 'Cosa ottieni partecipando',
          description: 'Dopo aver pagato la tua quota avrai accesso a <2>{{ serviceName }}</2>.',
          description_vaultlet:
            'Dopo aver pagato la tua quota avrai accesso a <2>{{ serviceName }}</2>. Troverai le credenziali nella chat del gruppo o al sicuro nel nostro Vaultlet.',
        },
        2: {
          title: 'Altre informazioni',
          description1: 'Non hai vincoli: puoi lasciare il gruppo quando vuoi.',
          description2: 'Se qualcosa non va, puoi chiedere il rimborso della tua quota entro 25 giorni.',
        },
      },
    },
    InfoService: {
      title: 'Informazioni su {{ serviceName }}',
      item: {
        0: { title: 'Si può condividere tra', li: '{{ slots }} persone' },
        1: { title: 'Importo totale', li: '{{ price }} a persona' },
        2: { title: 'Sito web' },
      },
    },
  },
} satisfies typeof en;
