import type en from './en';

export default {
  CreditCard: {
    buttonAdd: 'Salva carta',
    buttonUpdate: 'Cambia carta',
    buttonDelete: 'Elimina',
    buttonCancelUpdate: 'Tieni quella di prima',
    description: 'Inserisci i dati della nuova carta. Quella di prima resta finché la nuova non è salvata.',
    tooltip: {
      empty: 'Non hai carte salvate',
      notDetachable: 'Con questa carta paghi un gruppo: puoi cambiarla, ma non eliminarla',
    },
  },
  Success: {
    CreditCard: {
      remove: 'La tua carta è stata eliminata',
    },
  },
  PostCheckout: {
    title: 'Come conosci l’admin?',
    declareRelation: {
      connected: 'Conferma la tua relazione con l’admin di questo gruppo',
      not_connected: 'Scegli la relazione che hai con &&',
    },
    buttonContinue: 'Continua',
    buttonSend: 'Invia la richiesta',
    datePeriod: '&& – &&',
    price: '$$ al mese',
    priceOnce: '$$ questo mese',
    priceAnnual: '$$ all’anno',
    priceAnnualOnce: '$$ quest’anno',
    priceExperience: '$$ in totale',
    Renewal: {
      monthly: 'Una nuova quota ogni mese',
      annual: 'Una nuova quota ogni anno',
    },
    tos: 'Ho letto le regole di condivisione di questo servizio e le rispetterò',
    tosCustom: 'Il fornitore di $$ permette la condivisione, e rispetterò le sue condizioni',
    rules: 'Leggi le regole',
  },
  PostCheckoutFooter: {
    details: 'Dettagli',
  },
  PostCheckoutSafety: {
    title: 'Sei in buone mani',
    management: {
      start: 'Pagamenti sicuri: $$',
      end: {
        true: 'paghi su Mivelo, e i dati della tua carta restano al fornitore dei pagamenti',
        false: 'non paghi niente finché l’admin non ti accetta',
      },
    },
    assurance: {
      start: 'Garanzia: $$',
      end: 'se il servizio non funziona, puoi chiedere un rimborso',
    },
    effort: {
      start: 'Nessun vincolo: $$',
      end: 'lasci il gruppo quando vuoi',
    },
  },
  PostCheckoutSuccess: {
    goToPayment: 'Vai al pagamento',
    FastCheckout: {
      Yes: {
        title: 'Richiesta inviata!',
        description: 'Non è stato addebitato niente. Ecco cosa succede adesso:',
        button: 'Torna al gruppo',
      },
      No: {
        title: 'Richiesta inviata!',
        description: 'Prepara la tua carta mentre l’admin decide',
        button: 'Aggiungi la carta',
      },
    },
    listOne: 'L’admin legge la tua richiesta e risponde',
    listTwo: 'Ti avvisiamo subito',
    listThree: 'Paghi la tua quota e sei in &&',
    checkoutFinished:
      'Con la carta salvata puoi pagare appena ti accettano, prima che finiscano i posti. Fino ad allora non viene addebitato niente.',
    tips: 'Buono a sapersi',
    tipOne: 'Un profilo completo viene accettato prima.',
    tipTwo: 'Puoi ritirare la tua richiesta in qualsiasi momento prima di pagare.',
  },
  PostCreatedSuccess: {
    title: 'Il tuo gruppo è online!',
    description: 'Ora sei admin di un gruppo e puoi condividere il tuo account && con altre persone',
    toApprove: {
      title: 'Il tuo gruppo è creato!',
      description: 'Il nostro team controlla prima &&. Gli altri potranno entrare appena sarà approvato.',
    },
    listOne: 'Le persone trovano il tuo gruppo e chiedono di entrare',
    listPrivate: 'Inviti tu le persone, perché nessun altro può trovare un gruppo privato',
    listTwo: 'Ricevi un avviso e scegli chi accettare',
    listThree: 'Pagano, e i soldi arrivano nel tuo Wallet',
    button: 'Vai al gruppo',
  },
  PostPayment: {
    titleCard: 'Pagamento',
    titleNoCard: 'Aggiungi la tua carta',
    payWith: 'Accettiamo',
    creditCardTitle: 'Dati della carta',
    typeTitle: 'Paga con',
    typeCard: 'La mia carta salvata',
    typeChange: 'Un’altra carta',
    button: 'Conferma',
    spinner: 'Il tuo pagamento è in corso…',
    buttonPay: 'Paga &&',
    nextShares: 'Le quote successive si pagano in automatico con la tua carta finché non lasci il gruppo',
    submitted: {
      title: 'Pagamento in corso',
      description:
        'Il tuo pagamento per questo gruppo è in elaborazione. Non ti verrà addebitato due volte e non devi aspettare qui.',
      button: 'Torna al gruppo',
    },
    whenCharge: {
      card: {
        title: 'Ora non paghi niente',
        description:
          'Quando l’admin accetta la tua richiesta, torna nel gruppo e paga la tua quota. Fino ad allora non viene addebitato niente.',
      },
      noCard: {
        description:
          'Ora salviamo solo la tua carta. Paghi la tua quota più tardi, quando l’admin accetta la tua richiesta.',
      },
      invited: {
        description: 'Hai un invito: puoi pagare la tua quota subito dopo.',
      },
    },
    info: 'Ti avvisiamo appena l’admin risponde.',
  },
  RemoveCardDialog: {
    title: 'Eliminare la tua carta?',
    description: 'Elimineremo la carta %%. Dovrai inserirla di nuovo prima del prossimo pagamento.',
  },
  VerifyPhoneModal: {
    title: 'RICEVI GLI AVVISI',
    descriptionPhone: 'Inserisci il tuo numero di cellulare per ricevere gli avvisi via SMS',
    cellphonePrefix: 'Prefisso',
    cellphonePrefixPlaceholder: 'es. Italia (+39)',
    cellphone: 'Numero di telefono',
    cellphonePlaceholder: 'es. 3123456789',
    denyWhatsapp: 'Non voglio ricevere messaggi WhatsApp sui miei gruppi su Mivelo',
    refundDescription:
      'Il tuo numero di telefono ci permette di parlarti direttamente se ci sono dubbi sul tuo rimborso.',
    buttonPhone: 'Continua',
    descriptionCode: 'A breve riceverai un codice sul telefono: inseriscilo qui per completare la verifica',
    cellphoneCode: 'Codice di conferma',
    cellphoneCodePlaceholder: 'es. 2938',
    buttonResendCode: 'Riprova',
    buttonCode: 'Conferma',
    emailNotVerifiedTitle: 'Email non verificata',
    emailNotVerifiedDescription:
      'Per ricevere l’SMS, prima verifica la tua email. Cerca il messaggio che ti abbiamo inviato o chiedine un altro.',
    emailNotVerifiedResendButton: 'Invia di nuovo',
    emailNotVerifiedVerifyButton: 'Riprova',
  },
} satisfies typeof en;
