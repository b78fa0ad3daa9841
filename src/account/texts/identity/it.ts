import type en from './en';

export default {
  DeleteAccountModal: {
    title: 'Eliminare il tuo account?',
    description:
      'Se confermi, chiuderemo il tuo account. Non potrai più usarlo né vedere i suoi dati.\n\nVuoi continuare?',
  },
  DeleteAccountModalWithMoney: {
    title: 'Hai ancora dei soldi',
    description:
      'Nel tuo Wallet ci sono ancora soldi che puoi prelevare. Se chiudi l’account adesso, ti addebiteremo %% di costi di servizio.',
    tooLittle: {
      title: 'Hai ancora dei soldi',
      description: 'Nel tuo Wallet restano %%. È troppo poco per un prelievo: se chiudi l’account, li perdi.',
    },
  },
  DeleteAccountValidationModal: {
    title: 'VERIFICA DI SICUREZZA',
    description: 'Per sapere che sei tu, abbiamo inviato un codice a {{provider}}.',
    codeField: 'Inserisci il codice',
    codePlaceholder: 'es. ABCDE',
    confirm: 'Conferma',
    resend: 'Invia di nuovo il codice',
  },
  ModalAvatar: {
    title: 'La tua foto del profilo',
    description: 'Carica una nuova foto o rimuovi quella che hai',
    upload: 'CARICA',
    remove: 'RIMUOVI',
  },
  PasswordModal: {
    title: 'Reimposta la password',
    email: 'Email',
    loggedOut:
      'Così esci anche dal tuo account e perdi ciò che non hai ancora inviato. Prima assicurati di poter leggere le email di questo indirizzo.',
    button: 'Invia l’email',
  },
  ProfileModal: {
    title: 'Completa il tuo profilo',
    description: 'Per continuare, aggiungi i dati che mancano',
    name: 'Nome',
    namePlaceholder: 'es. Tommaso',
    surname: 'Cognome',
    surnamePlaceholder: 'Rossi',
    countryResidence: 'Paese di residenza',
    countryResidencePlaceholder: 'Italia',
    countryBirth: 'Paese di nascita',
    countryBirthPlaceholder: 'Italia',
    city: 'Città',
    cityPlaceholder: 'es. Roma',
    birthday: 'Data di nascita',
    birthdayPlaceholder: 'es. 17 marzo 1987',
    button: 'Salva e continua',
  },
  Error: {
    DeleteAccountModal: {
      balance: 'Non siamo riusciti a controllare se hai ancora soldi nel tuo Wallet. Riprova.',
      code: 'Qualcosa è andato storto nell’invio del codice. Riprova.',
      MONEY_ON_ITS_WAY:
        'Ci sono soldi tuoi in arrivo. Potrai eliminare il tuo account quando saranno arrivati.',
      unknown: 'La connessione si è interrotta e non sappiamo ancora se il tuo account è eliminato. Riprova.',
    },
  },
} satisfies typeof en;
