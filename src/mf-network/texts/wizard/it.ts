import type en from './en';

export default {
  Create: {
    group: 'Crea un gruppo',
    created: 'Gruppo creato',
    continue: 'Continua',
    confirm: 'Conferma',
    save: 'Salva',
    skip: 'Salta',
    cancel: 'Annulla',
    back: 'Indietro',
    createGroup: 'Crea il gruppo',
    groupCreated: 'Il tuo gruppo è aperto!',
    customCreated: 'Il tuo gruppo è creato!',
    customChecked: 'Diamo un’occhiata a ogni gruppo personalizzato prima che altri possano entrare.',
    visibilityNotUpdatable: 'Questo servizio non si può condividere in un gruppo pubblico',
    free4ever:
      'Gratis per te: il gruppo ti porta {{money}} al mese e, dopo 30 giorni al completo, paghiamo noi la tua quota per un periodo limitato',
    free4ever_annual:
      'Gratis per te: il gruppo ti porta {{money}} all’anno e, dopo 30 giorni al completo, paghiamo noi la tua quota per un periodo limitato',
    custom: {
      title: 'Gruppo personalizzato',
    },
    plan: {
      title: 'Quale piano condividi?',
      MONTHLY: 'Si paga ogni mese',
      ANNUAL: 'Si paga ogni anno',
      maxUser_one: 'Un’altra persona',
      maxUser_other: 'Fino ad altre {{count}} persone',
      month: 'mese',
      year: 'anno',
    },
    information: {
      title: 'Raccontaci del tuo gruppo',
      titleInput: 'Nome del gruppo',
      description: 'Cosa condividi, e come?',
      category: {
        placeholder: 'Categoria',
        input: {
          entertainment: 'Intrattenimento',
          teamwork: 'Lavoro di squadra',
          software: 'Software',
          gaming: 'Videogiochi',
        },
      },
    },
    customPlan: {
      title: 'Quanto costa tutto l’abbonamento?',
      amount: 'Prezzo di tutto l’abbonamento',
      monthly: 'Al mese',
      annual: 'All’anno',
      Error: {
        price: 'Il prezzo non può superare {{money}}',
      },
      description: {
        title: 'Come si paga?',
        body: 'Ogni mese. Il prezzo di un abbonamento annuale è diviso in 12 parti.',
      },
    },
    slot: {
      title: 'Quanti posti offri?',
      receive: 'Ricevi',
      fewer: 'Un posto in meno',
      more: 'Un posto in più',
      suggestion: {
        title: 'Un consiglio',
        devices: 'Controlla quanti dispositivi possono usare {{name}} nello stesso momento.',
        body_one:
          '{{name}} ha posto per un’altra persona. Controlla quanti dispositivi lo possono usare nello stesso momento.',
        body_other:
          '{{name}} ha posto per altre {{count}} persone. Controlla quanti dispositivi lo possono usare nello stesso momento.',
      },
    },
    relation: {
      title: 'Per chi è il gruppo?',
      input: {
        placeholder: 'Relazione',
        friend: 'Amici',
        family: 'Famiglia',
        colleague: 'Colleghi',
        household: 'Chi vive con me',
      },
      description: {
        title: 'Perché lo chiediamo?',
        body: 'Molti servizi si possono condividere solo con certe persone. Chi chiede di entrare dice come ti conosce.',
      },
    },
    visibility: {
      title: 'Chi può trovare il tuo gruppo?',
      private: 'Privato',
      public: 'Pubblico',
      info: 'Puoi cambiarlo anche dopo',
      description: {
        title: 'Che differenza c’è?',
        body: 'Un gruppo pubblico lo trovano tutti su Mivelo. In uno privato entra solo chi inviti tu.',
      },
    },
    validation: {
      recap: {
        title: 'In breve',
        body1_one: 'Condividi con un’altra persona',
        body1_other: 'Condividi con altre {{count}} persone',
        body2: 'Ricevi {{money}} al mese',
        body2_annual: 'Ricevi {{money}} all’anno',
      },
      rules: {
        title: 'Regole del gruppo',
        body1_one: 'Oltre a te c’è posto per una persona',
        body1_other: 'Oltre a te c’è posto per {{count}} persone',
        body2: {
          family: 'È per la tua famiglia',
          roommate: 'È per chi vive con te',
          friend: 'È per i tuoi amici',
          teammate: 'È per i tuoi colleghi',
        },
      },
      request: 'Persone che inviti',
      auto: 'Accettate in automatico',
      manual: 'Accettate da me',
      confirm: 'Ho letto i termini di servizio di {{name}} e li rispetterò',
    },
    message: {
      title: 'Scrivi il primo messaggio',
      body: 'Dai il benvenuto a chi entra e spiega come funziona il gruppo.',
      input: 'Il tuo messaggio',
      send: 'Invia',
      later: 'Più tardi',
      error: 'Non siamo riusciti a inviare il tuo messaggio. Riprova.',
      look: 'Guarda la chat',
      unanswered:
        'Non sappiamo se il tuo messaggio è arrivato. Guarda nella chat del gruppo prima di inviarlo di nuovo.',
    },
    upload: {
      title: 'Scegli la copertina',
      body: 'Un’immagine che mostra cosa condividi',
      image: 'Carica un’immagine',
      body2: 'Oppure scegli una di queste',
      picture: 'Immagine {{number}}',
      library: 'Dalle tue foto',
      camera: 'Scatta una foto',
      failed: 'Non riusciamo a usare questa immagine. Provane un’altra.',
      size: 'Questa immagine è troppo grande. Provane un’altra.',
      notImage: 'Vanno bene solo immagini JPEG o PNG. Provane un’altra.',
      denied: 'Mivelo non può usare la fotocamera o le foto. Consentilo nelle impostazioni del telefono.',
      sure: 'Vuoi usare questa immagine?',
    },
    customUpload: {
      title: 'Personalizza il gruppo',
      change: 'Cambia immagine',
      error: 'Non siamo riusciti a salvare. Riprova.',
      cover: {
        label: 'Immagine di copertina',
        placeholder: 'Scegli un’immagine',
      },
      description: {
        label: 'Descrizione',
        placeholder: 'Cosa condividi, e come?',
      },
    },
    finish: {
      title: 'Ora puoi condividere {{name}} con altre persone',
      toApprove: 'Stiamo controllando {{name}}. Appena sarà approvato:',
      notification: 'Accetta o rifiuta le richieste di partecipazione',
      message: 'Parla con i partecipanti nella chat',
      renewal: 'Guarda chi ha pagato e chiedi i rinnovi',
      goGroup: 'Vai al gruppo',
    },
    publish: {
      error: 'Non siamo riusciti a creare il tuo gruppo. Riprova.',
      allSlots: 'Hai i mesi gratis se offri tutti i {{count}} posti. Premi di nuovo per farlo.',
      DUPLICATE_SHARE: 'Condividi già questo servizio in un tuo gruppo',
      USER_NOT_AUTHORIZED: 'In questo momento non puoi creare gruppi. Contatta il supporto.',
      SERVICE_NOT_ALLOWED: 'In questo momento questo servizio non si può condividere',
      INVALID_TITLE: 'Dai un altro nome al gruppo',
      INVALID_DESCRIPTION: 'Cambia la descrizione del gruppo',
      INVALID_PRICE: 'Controlla il prezzo',
    },
  },
} satisfies typeof en;
