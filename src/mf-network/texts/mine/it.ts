/*
 * Italian texts for the user's own groups, with their lists, cards and labels. The English object
 * provides the type they must satisfy.
 */
import type en from './en';

/**
 * `automatic` is masculine to agree with "Rinnovo", so another noun in `renewal` may need another
 * ending here. `leaving`, `willClose` and `closed` stop at "il", ready for a date. `earning` and
 * `earning_annual` differ only in the period, "AL MESE" or "ALL’ANNO".
 */
export default {
  NavBar: {
    items: {
      groups: 'Gruppi',
    },
  },
  Group: {
    pending: {
      title: 'In attesa',
      noResult: 'Non hai inviato nessuna richiesta',
    },
    joined: {
      title: 'Partecipo',
      noResult: 'Non partecipi a nessun gruppo',
    },
    created: {
      title: 'Creati',
      noResult: 'Non hai creato nessun gruppo',
    },
  },
  GroupCard: {
    unnamed: 'Gruppo',
    monthly: 'AL MESE',
    earning: 'RICEVERAI AL MESE',
    earning_annual: 'RICEVERAI ALL’ANNO',
    renewal: 'Rinnovo',
    automatic: 'Automatico',
    manual: 'Manuale',
    status: 'Stato',
    status_participating: 'Partecipi',
    status_leaving: 'Uscirai a breve',
    status_closing: 'Gruppo in chiusura',
    status_pending: 'Richiesta in attesa',
    status_active: 'Gruppo attivo',
    status_verify: 'Gruppo in verifica',
    status_closed: 'Gruppo chiuso',
    nextRenewal: 'Prossimo rinnovo',
    leaving: 'Uscirai il',
    joiners: 'Partecipanti',
    joinersDescription: 'su',
    visibility: 'Visibilità',
    public: 'Pubblico',
    private: 'Privato',
    willClose: 'Si chiuderà il',
    closed: 'Chiuso il',
  },
  PostCard: {
    Label: {
      accepted: 'Richiesta accettata',
      full: 'Al completo',
      pendingPayment: 'Da pagare',
    },
  },
} satisfies typeof en;
