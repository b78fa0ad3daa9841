import type en from './en';

export default {
  ContactSearchField: {
    find: 'Cerca',
  },
  PostAdminPanel: {
    trust: 'Affidabilità:',
  },
  Profile: {
    headerTrustV2: '{{trust}}% di affidabilità',
  },
  Request: {
    accept: 'Accetta',
    refuse: 'Rifiuta',
    dismiss: 'Elimina notifica',
  },
  RequestAcceptedModal: {
    title: 'Richiesta accettata',
    description:
      'Nel tuo gruppo comparirà un nuovo partecipante non appena avrà pagato la quota.\n\nLa chat è il posto giusto per salutare e spiegare come funziona il servizio.',
    button: 'Vai alla chat',
  },
  Requests: {
    empty: 'Non hai richieste',
  },
  ShareSocial: {
    postV2: 'Entra nel mio gruppo: dividiamo il prezzo di {{title}}',
    network: 'Condividi su {{network}}',
    copy: 'Copia il link',
    more: 'Altri modi per condividere',
  },
  UserAvatarStrip: {
    seeAll: 'Vedi tutto',
  },
  UserRow: {
    profile: 'Profilo di {{name}}',
    accept: 'Accetta {{name}}',
    contact: 'Scrivi a {{name}}',
    add: 'Aggiungi {{name}}',
    choose: 'Scegli {{name}}',
    invite: 'Invita {{name}}',
    invited: 'Invito inviato a {{name}}',
    remove: 'Rimuovi {{name}}',
  },
  UserVerifiedBadge: {
    verified: 'Questa persona ha verificato un documento d’identità',
    verifiedCurrentUser: 'Hai verificato il tuo documento d’identità',
  },
} satisfies typeof en;
