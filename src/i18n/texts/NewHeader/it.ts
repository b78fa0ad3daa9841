const texts = {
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
    suggestions: 'Suggeriti per te',
  },
  referral: {
    title: 'Invita amici',
    activated: 'Attivati',
  },
};

export default texts;
