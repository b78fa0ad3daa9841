import type en from './en';

export default {
  Faqs: {
    title: 'Domande frequenti',
    askForSupport: 'Non trovi la risposta che cerchi? Scrivi al team di supporto',
  },
  ServiceSupport: {
    tellUsMore: 'Raccontaci cosa è successo:',
    chooseDescriptionPlaceholder: 'Scegli un’opzione',
    category: 'Argomento',
    subCategory: 'Dettaglio',
    title: 'Scrivi al supporto',
    subject: 'Oggetto',
    giveDescription: 'Riassumilo in una frase.',
    message: 'Messaggio',
    giveMessage: 'Aggiungi altri dettagli.',
    Button: {
      back: 'Indietro',
      send: 'Invia',
    },
  },
  ContactModal: {
    title: 'Scrivi al supporto',
    description:
      'Scrivi al nostro team di supporto con tutte le informazioni necessarie. Ti risponderemo entro 48 ore lavorative.',
    type: 'Argomento',
    typePlaceholder: 'Informazioni generali sulla piattaforma',
    message: 'Il tuo messaggio',
    messagePlaceholder: 'Da ieri non riesco ad accedere.\nL’app dice che la password è sbagliata.',
    button: 'Invia la domanda',
  },
  FeedbackModal: {
    title: 'Lasciaci la tua opinione',
    Questions: {
      service: 'Spunta la casella se hai usato $$ senza problemi',
      admin: 'Spunta la casella se hai scritto in chat all’admin di questo gruppo',
      quit: 'Spiegaci in breve perché lasci il gruppo',
      refund: 'Spiegaci in breve perché chiedi un rimborso',
    },
    placeHolder: 'Scrivi qualcosa…',
    buttonSubmit: 'Invia',
  },
  EndModal: {
    title: 'Grazie!',
    description: 'Grazie per la tua opinione!',
  },
} satisfies typeof en;
