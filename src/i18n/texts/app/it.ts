import type en from './en';

export default {
  AppReview: {
    title: 'Ti piace Mivelo?',
    body: 'Diccelo con le stelle. Ci vuole solo un secondo.',
    submit: 'Invia',
    later: 'Magari più tardi',
  },
  Header: {
    searchPlaceholder: 'Cerca gruppi',
    home: 'Home',
    account: 'Account',
    referral: 'Invita amici',
    notifications: 'Notifiche',
  },
  MenuBar: {
    profile: 'Profilo',
    trust: 'Affidabilità',
    wallet: 'Wallet',
    invite: 'Invita amici',
    support: 'Supporto',
    settings: 'Impostazioni',
    logout: 'Esci',
  },
  NewHeader: {
    feed: 'Attività',
    'payment-history': 'Storico dei pagamenti',
    'promo-history': 'Promozioni',
    'credit-card': 'Carta di credito',
    support: 'Supporto',
    profile: 'Profilo utente',
    migration: 'Aggiornamento Wallet',
    rules: 'Regole di condivisione',
    account: {
      title: 'Account',
      trust: 'Affidabilità',
      settings: 'Impostazioni',
      wallet: 'Wallet',
      profile: 'Profilo',
      notifications: 'Notifiche',
      security: 'Sicurezza',
      privacy: 'Privacy',
      language: 'Lingua',
      info: 'Informazioni',
    },
    social: {
      title: 'Contatti',
      contacts: 'I tuoi amici',
      invited: 'Richieste',
      incoming: 'Richieste',
      suggestions: 'Suggerimenti per te',
    },
    referral: {
      title: 'Invita amici',
      activated: 'Attivati',
    },
  },
  NotFound: {
    message: 'Nessun risultato',
  },
  NotificationsPager: {
    requests: 'Richieste',
    notifications: 'Notifiche',
    request: 'Richiesta',
    notification: 'Notifica',
  },
  PromoModal: {
    button: 'Ho capito',
    description: 'Complimenti! Hai ricevuto un coupon di && per iniziare a condividere.',
    title: 'Un regalo per te!',
  },
  PaymentHistory: {
    promo: {
      free_4_ever: 'Gratis per te',
    },
  },
  OpenOutside: {
    waiting: 'Un momento…',
    title: 'La tua pagina è pronta',
    description: 'Il tuo browser non l’ha aperta in automatico',
    button: 'Apri',
  },
} satisfies typeof en;
