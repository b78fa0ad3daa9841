import type { OptionLabels } from '../optionLists';

export default {
  categories: {
    1: 'Intrattenimento',
    2: 'Lavoro di squadra',
    3: 'Applicazioni',
    4: 'Giochi',
  },
  contactTypes: {
    'admin-support': 'Supporto per admin',
    'joiner-support': 'Supporto per joiner',
    'refund-requests': 'Richieste di rimborso',
    'withdraw-and-wallet-management': 'Prelievi e gestione Wallet',
    documentation: 'Documentazione',
    'platform-generic-info': 'Info generiche sulla piattaforma',
    'commercial-info': 'Info commerciali',
  },
  documents: {
    IDENTITY_CARD: 'Carta d’identità cartacea',
    DIGITAL_IDENTITY_CARD: 'Carta d’identità elettronica',
    DRIVING_LICENSE: 'Patente',
    PASSPORT: 'Passaporto',
  },
  gender: {
    '': 'Nessuno',
    male: 'Uomo',
    female: 'Donna',
  },
  periods: {
    trial: 'Voglio solo capire come funziona',
    three_months: 'Almeno 3 mesi',
    six_months: 'Almeno 6 mesi',
    no_limits: 'Più di 6 mesi',
  },
  promoTags: {
    all: 'Tutte le promozioni',
    refund_token: 'Coupon di rimborso',
    viral_loop: 'Referral',
    auto_promo: 'Auto Promo',
    free_4_ever: 'GratisXSempre',
  },
  relationships: {
    ROOMMATE: 'Stesso nucleo domestico',
    FAMILY: 'Famiglia',
    FRIEND: 'Amici',
    TEAMMATE: 'Team di lavoro',
  },
  selfAcceptance: {
    false: 'Manuale',
    true: 'Automatica',
  },
  timeframes: {
    monthly: 'Mensile',
    annual: 'Annuale',
  },
  visibilities: {
    public: 'Pubblico',
    private: 'Privato',
  },
  walletTypes: {
    ALL: 'Tutti i movimenti',
    PAYMENT: 'Pagamenti',
    PAYOUT: 'Prelievi',
    REFUND: 'Rimborsi',
  },
} satisfies OptionLabels;
