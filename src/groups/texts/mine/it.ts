import type en from './en';

export default {
  PostCard: {
    UserVerifiedBadge: {
      verified: 'Questa persona ha verificato un documento d’identità',
      verifiedCurrentUser: 'Hai verificato il tuo documento d’identità',
    },
    PostPrice: {
      monthly: {
        priceWithPromo: 'questo mese',
        priceWithoutPromo: 'al mese',
      },
      annual: {
        priceWithPromo: 'quest’anno',
        priceWithoutPromo: 'all’anno',
      },
    },
    Vaultlet: {
      default: {
        MISSING: 'Credenziali mancanti',
        UNKNOWN: 'Credenziali salvate',
        VALID: 'Credenziali confermate',
        WRONG: 'Credenziali errate',
      },
      spotify: {
        MISSING: 'Indirizzo non salvato',
        UNKNOWN: 'Indirizzo salvato',
        VALID: 'Indirizzo confermato',
        WRONG: 'Indirizzo errato',
      },
    },
    Label: {
      pendingPayment: 'Da pagare',
      suspended: 'Sospeso',
      full: 'Al completo',
      pending: 'In attesa',
      pendingRequests: 'Nuove richieste',
      accepted: 'Richiesta accettata',
      custom: 'Personalizzato',
      ended: 'Terminato',
    },
    ratingTooltip: 'Quanto sono soddisfatti i partecipanti di questo admin',
    createdAt: 'Creato il:',
    trust: 'Affidabilità:',
    rating: 'Valutazione:',
    ratingNotPresent: 'Non disponibile',
    freeSlot: 'posto libero',
    freeSlots: 'posti liberi',
    postVisibilityTitle: 'Visibilità:',
    postVisibilityPublic: 'Pubblico',
    postVisibilityPrivate: 'Privato',
    activeUser: 'partecipante',
    activeUsers: 'partecipanti',
    manualRenew: 'Rinnovo manuale',
    automaticRenew: 'Rinnovo automatico',
    leaving: 'Uscirai il:',
    paymentSentDate: 'Ultimo pagamento:',
  },
  SharingCreated: {
    empty: 'Non hai creato nessun gruppo',
  },
  SharingJoined: {
    empty: 'Non partecipi ancora a nessun gruppo',
  },
  SharingPending: {
    empty: 'Non hai inviato richieste',
  },
  Sharings: {
    pending: 'In attesa',
    joined: 'Partecipo',
    created: 'Creati',
    experiences: 'Esperienze',
  },
} satisfies typeof en;
