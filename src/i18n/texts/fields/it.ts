import type en from './en';

export default {
  CardForm: {
    cardNumberTitle: 'Numero della carta',
    expDateTitle: 'Scadenza',
    cvcTitle: 'Codice CVC',
  },
  HistoryFilter: {
    from: 'Dal',
    to: 'Al',
  },
  ForgotPasswordModal: {
    button: 'Invia',
  },
  Form: {
    username: { title: 'Nome utente' },
    password: { title: 'Password', placeholder: '••••••••' },
    street: { title: 'Via e numero' },
    cap: { title: 'CAP' },
    city: { title: 'Città' },
    link: { title: 'Link d’invito' },
    serviceLink: { title: 'Sito del servizio', placeholder: 'www.esempio.it' },
    email: { title: 'Email', placeholder: 'nome@esempio.it' },
    post: {
      title: { title: 'Nome', placeholder: 'Nome del gruppo' },
      description: { title: 'Descrizione', placeholder: 'Descrizione del gruppo' },
    },
    vaultlet: { empty: 'Dati mancanti' },
  },
  GeoSuggestForm: {
    inputPlaceholder: 'Scrivi un indirizzo',
  },
  ImagePicker: {
    title: 'Scegli un’immagine',
    library: 'Dalle tue foto',
    camera: 'Scatta una foto',
    cancel: 'Annulla',
  },
  UnsavedModal: {
    title: 'Uscire senza salvare?',
    description: 'Perderai ciò che hai scritto',
    button: 'Non salvare',
  },
} satisfies typeof en;
