import type en from './en';

export default {
  DialogModal: {
    cancel: 'Indietro',
    confirm: 'Conferma',
    submit: 'OK',
  },
  HeaderClassic: {
    avatarMenu: {
      account: 'Account',
      contacts: 'Contatti',
      faqs: 'Supporto',
      logout: 'Esci',
      trust: 'Affidabilità',
      wallet: 'Wallet',
    },
    groupMenu: {
      create: 'Crea gruppo',
      created: 'Creati',
      joined: 'Partecipo',
      network: 'Network',
      pending: 'In attesa',
      sharings: 'I miei gruppi',
    },
  },
  IconName: {
    back: 'Indietro',
    close: 'Chiudi',
    month: 'Mese',
    year: 'Anno',
    previousMonth: 'Mese precedente',
    nextMonth: 'Mese successivo',
  },
  Loader: {
    generic: 'Caricamento',
    saveCard: 'Stiamo salvando la carta',
  },
  VersionModal: {
    button: 'Aggiorna ora',
    description:
      'L’app che stai usando non è aggiornata.\n\nPremi qui sotto per passare all’ultima versione.',
    title: 'Nuova versione disponibile',
    progress: 'Download in corso: {{share}}%',
    failed: 'Non siamo riusciti a scaricare la nuova versione. Controlla la connessione e riprova.',
    typed: 'Con l’aggiornamento perderai quello che hai scritto qui. Se ti serve, copialo prima.',
  },
  VersionNotSupported: {
    button: 'Aggiorna',
    description: 'Questa versione di Mivelo non funziona più.\nAggiorna l’app per continuare a condividere.',
    title: 'È ora di aggiornare',
  },
  find: 'Cerca',
  continue: 'Continua',
  'NavBar.items.network': 'Network',
  'NavBar.items.groups': 'Gruppi',
  'NavBar.items.social': 'Contatti',
  'NavBar.items.menu': 'Menù',
  appVersion: 'Versione dell’app',
  'NavBar.items.help': 'Faqs',
} satisfies typeof en;
