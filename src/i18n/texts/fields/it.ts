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
  Regex: {
    address: 'Inserisci un indirizzo valido',
    city: 'Inserisci una città valida',
    default: 'Il formato non è valido',
    iban: 'Può contenere solo lettere e numeri',
    name: 'Non può contenere caratteri speciali',
    number: 'Deve essere un numero',
    password: 'La password deve contenere almeno una minuscola, una maiuscola e un numero',
    surname: 'Non può contenere caratteri speciali',
  },
  UnsavedModal: {
    title: 'Uscire senza salvare?',
    description: 'Perderai ciò che hai scritto',
    button: 'Non salvare',
  },
  Validation: {
    between: 'La data deve essere compresa tra il && e il &&',
    bool: 'Devi selezionare questa casella',
    eq: 'Deve essere uguale al campo precedente',
    incl: 'Scegli uno dei suggerimenti',
    max: 'Numero massimo di caratteri: $$',
    maxNumber: 'Il valore massimo è &&',
    min: 'Numero minimo di caratteri: $$',
    minNumber: 'Il valore minimo è &&',
  },
} satisfies typeof en;
