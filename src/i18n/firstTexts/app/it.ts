import type en from './en';

export default {
  DialogModal: {
    cancel: 'Indietro',
    confirm: 'Conferma',
    submit: 'OK',
  },
  HeaderClassic: {
    avatarMenu: {
      logout: 'Esci',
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
} satisfies typeof en;
