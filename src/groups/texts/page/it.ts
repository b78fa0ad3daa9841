import type en from './en';

export default {
  CancelPostRequestDialog: {
    title: 'Ritira la richiesta',
    description: 'Se confermi, ritiri la tua richiesta di entrare in questo gruppo',
  },
  ChatPostModal: {
    title: 'Accesso alla chat',
    description:
      'Puoi scrivere nella chat del gruppo appena la tua richiesta viene accettata.\nPremi “ENTRA NEL GRUPPO” per inviarla.',
    asked: 'Puoi scrivere nella chat del gruppo appena la tua richiesta viene accettata.',
    accepted: 'Puoi scrivere nella chat del gruppo appena la tua quota è pagata.',
    button: 'Ho capito',
  },
  CustomPostModal: {
    title: 'Gruppo personalizzato',
    description:
      'Tutti i dettagli di questo gruppo li decide l’admin.\nSe noti qualcosa di strano o illecito, segnalalo al supporto',
    button: 'Continua',
  },
  Error: {
    POST_NOT_FOUND: 'Questo gruppo non esiste più',
    RatingPopup: {
      empty: 'Scegli prima le stelle per ogni domanda',
      send: 'Non siamo riusciti a salvare la tua valutazione. Riprova.',
    },
  },
  HeaderPost: {
    title: 'Admin',
    chat: 'Chat del gruppo',
    settings: 'Impostazioni del gruppo',
    more: 'Altro',
  },
  HowPostModal: {
    titleAdmin: 'E adesso?',
    titleJoiner: 'Come funziona?',
    button: 'Ho capito',
    one: {
      admin: {
        title: 'Ricevi le richieste',
        description: 'Ti avvisiamo ogni volta che qualcuno vuole entrare nel tuo gruppo',
      },
      joiner: {
        title: 'Di’ che relazione avete',
        description: 'Conferma che relazione hai con chi paga l’abbonamento',
      },
    },
    two: {
      admin: {
        title: 'Condividi e risparmia',
        description: 'Dai il benvenuto ai nuovi partecipanti e spiega come usare il servizio',
      },
      joiner: {
        title: 'Invia la richiesta',
        description: 'Chiedi di entrare nel gruppo e aggiungi un metodo di pagamento',
      },
    },
    three: {
      admin: {
        title: 'Rispondi in fretta',
        description: 'Quando accetti una richiesta, quella persona può pagare la quota ed entrare nel gruppo',
      },
      joiner: {
        title: 'Chat privata',
        description:
          'Quando l’admin ti ha accettato e hai pagato la quota, entri nel gruppo e puoi scrivere agli altri',
      },
    },
  },
  InvitedUserLanding: {
    title: '{{fullname}} ti ha invitato nel suo gruppo',
    shareMonthly: 'Condividi il costo di',
    monthly: 'Al Mese',
    freeSlot: 'Posti Liberi',
    outOfFive: '<h1>{{free}}</h1> di {{total}}',
    vaultlet: 'Vaultlet',
    accessInformation: 'Informazioni di accesso salvate',
    members: 'Partecipanti: {{count}}',
    signUp: 'Registrati ed entra nel gruppo',
    full: 'In questo gruppo non ci sono più posti liberi',
    signUpOnly: 'Registrati',
    findAnother: 'Registrati e cercane un altro',
    howItWorks: 'Scopri come funziona',
    invalidLink: 'Il link di invito non è valido',
  },
  Post: {
    infoBox: {
      attention: 'Attenzione!',
      body: 'Mivelo chiude nel tuo Paese. Tra poco non ci saranno più pagamenti, e i tuoi gruppi si chiudono 25 giorni dopo l’ultimo pagamento.',
      link: 'Leggi cosa succede adesso',
    },
    friendTitle: 'Amici',
    familyTitle: 'Famiglia',
    rommateTitle: 'Stesso nucleo domestico',
    teammateTitle: 'Team di lavoro',
    groupMembers: 'Partecipanti del gruppo',
    headerSpots: 'Posti liberi',
    headerSpotsAdmin: 'Partecipanti',
    aboutGroups: 'Domande sui gruppi',
    helpHowAdmin: 'E adesso?',
    helpHowJoiner: 'E adesso?',
    buttonCancelSuspension: 'Riattiva il gruppo',
    buttonConfirm: 'Conferma il pagamento',
    buttonInReview: 'Gruppo in verifica',
    buttonJoin: 'Entra nel gruppo',
    buttonJoined: 'Apri la chat',
    buttonKicked: 'Fuori dal gruppo',
    buttonOwned: 'Condividi il gruppo',
    buttonPay: 'Vai al pagamento',
    buttonPayFull: 'Gruppo al completo',
    buttonPaySummary: 'Paga la tua quota',
    buttonPending: 'Richiesta inviata',
    buttonRenew: 'Rinnova la tua quota',
    buttonSubmitted: 'Pagamento in corso',
    buttonSuspended: 'Sospeso',
    buttonUnsubscribable: 'Chiuso a nuovi ingressi',
    buttonVaultlet: 'Vedi le credenziali',
  },
  PostAcceptedCompleteModal: {
    title: 'Non ci sono più posti liberi',
    description: {
      body: 'Ci dispiace, il gruppo è al completo.\nL’admin ha accettato la tua richiesta, ma un’altra persona ha pagato prima di te e ha preso l’ultimo posto.\n\n\n&&\n\n1. Cerca un altro gruppo e invia la tua richiesta\n\n2. Quando la accettano, paga subito per non perdere il posto',
      footer: 'Cosa puoi fare adesso?',
    },
    button: 'Cerca un altro gruppo',
  },
  PostAdminPanel: {
    info: 'Info sull’admin',
    activity: 'Attività dell’admin',
    admin: 'Admin: &&',
    badge: 'Admin',
    badgeBoyDescription: 'Ci sono già && persone che condividono && su Mivelo!',
    email: 'Email verificata',
    cellphone: 'Telefono verificato',
    document: 'Documento verificato',
    cellphoneMissing: 'Telefono non verificato',
    documentMissing: 'Documento non verificato',
    trustTooltipTitle: 'Affidabilità',
    trustTooltipDescription:
      'Il livello di affidabilità dice quanto puoi fidarti dell’admin di questo gruppo.\n\nCresce quando una persona verifica i suoi dati e si comporta bene su Mivelo.',
    editRating: 'Modifica la tua valutazione',
    postCreated: {
      key: 'Gruppi attivi:',
      single: '&& gruppo',
      multiple: '&& gruppi',
    },
    postCreatedFirstPerson: {
      single: '&& gruppo',
      multiple: '&& gruppi',
    },
    lastSession: {
      key: 'Ultimo accesso:',
      online: 'Online',
      minutesAgo: 'Pochi minuti fa',
      today: 'Oggi',
      lastDays: 'Qualche giorno fa',
      last30Days: 'Qualche settimana fa',
      offline: 'Qualche mese fa',
    },
    chatResponseTime: {
      key: 'Risponde:',
      noValue: 'Nessun dato',
      minute: 'In meno di 1 minuto',
      '15minutes': 'Entro 15 minuti',
      '30minutes': 'Entro 30 minuti',
      hour: 'Entro 1 ora',
      '6Hours': 'Entro qualche ora',
      day: 'Entro 1 giorno',
      '7day': 'Entro qualche giorno',
      sleep: 'Dopo più di 7 giorni',
    },
  },
  PostEditCover: {
    title: 'Scegli la copertina',
    description: 'Scegli un’immagine che rappresenti il servizio che condividi',
    upload: 'Carica immagine',
    confirm: 'Conferma',
    cancel: 'Annulla',
    cover: 'Copertina {{number}}',
  },
  PostEditTitle: {
    title: 'Cambia il nome del gruppo',
    description:
      'I gruppi famiglia ora possono avere un nome proprio, così i partecipanti vedono quale servizio si condivide.',
    placeholder: 'Nome del gruppo',
    save: 'Salva',
    skip: 'Non ora',
  },
  PostHeader: {
    annual: 'All’anno',
    monthly: 'Al mese',
    nextPayment: 'Prossimo pagamento',
    created: 'Gruppo creato il',
    badgeShield: {
      inside: 'Pagamento protetto: se il servizio non funziona, chiedi il rimborso',
      visitor: 'Paghi solo quando l’admin accetta la tua richiesta, e il pagamento è protetto',
      calendar: 'Avrai accesso al prodotto o servizio:\n&&',
    },
  },
  PostOldJoinerModal: {
    title: 'Che bello rivederti!',
    description: {
      body: 'Hai già partecipato a questo gruppo.\n\n&&',
      footer: 'Per tornare, invia una nuova richiesta all’admin. Paghi solo quando la accetta.',
    },
    button: 'Entra di nuovo',
  },
  PostRequestsBanner: {
    title: 'Hai richieste in attesa',
    button: 'Vedi tutte',
  },
  QuitPostDialog: {
    title: 'Vuoi lasciare il gruppo?',
    description:
      'Potrai usare il servizio fino al &&, poi uscirai dal gruppo e non pagherai altre quote\n\nSe ti spetta un rimborso, chiedilo entro il && con “Chiedi il rimborso”, accanto al pagamento nel tuo Wallet',
    late: {
      title: 'Vuoi lasciare il gruppo?',
      description: 'Potrai usare il servizio fino al &&, poi uscirai dal gruppo e non pagherai altre quote',
    },
    expired: {
      title: 'Vuoi lasciare il gruppo?',
      description:
        'La tua ultima quota è scaduta il &&. Se confermi, esci subito dal gruppo e non pagherai altre quote.',
    },
  },
  RatingBanner: {
    ratingTitle: 'Come ti trovi in questo gruppo?',
    ratingBannerButton: 'Valuta',
  },
  RatingPopup: {
    leaveReview: 'Lascia una valutazione',
    editRatingHeader: 'La tua valutazione',
    overallRating: 'Valutazione complessiva',
    speedRating: 'L’admin risponde in fretta?',
    kindnessRating: 'L’admin è gentile?',
    communicationRating: 'Il gruppo è gestito bene?',
    editRatingButton: 'Aggiorna',
    sendRating: 'Invia',
  },
  RelationshipModal: {
    title: 'Relazione',
    description: 'Scegli che relazione hai con questa persona',
    button: 'Invia',
  },
  Success: {
    thankyouMessage: 'Grazie per la risposta!',
  },
} satisfies typeof en;
