import type { OptionLabels } from '../optionLists';

export default {
  categories: {
    1: 'Entretenimiento',
    2: 'Trabajo en Equipo',
    3: 'Aplicaciones',
    4: 'Juegos',
  },
  contactTypes: {
    'admin-support': 'Ayuda para Admin ',
    'joiner-support': 'Ayuda para Joiner',
    'refund-requests': 'Solicitudes de reembolso ',
    'withdraw-and-wallet-management': 'Retiros y gestión Wallet',
    documentation: 'Documentación',
    'platform-generic-info': 'Info general de la plataforma ',
    'commercial-info': 'Info comercial ',
  },
  documents: {
    IDENTITY_CARD: 'Carnet de identidad',
    DIGITAL_IDENTITY_CARD: 'Carnet de identidad electrónica',
    DRIVING_LICENSE: 'Carnet de conducir',
    PASSPORT: 'Pasaporte',
  },
  gender: {
    '': 'Sin especificar',
    male: 'Hombre',
    female: 'Mujer',
  },
  periods: {
    trial: 'Quiero saber cómo funciona ',
    three_months: 'Al menos 3 meses ',
    six_months: 'Al menos 6 meses ',
    no_limits: 'Más de 6 meses',
  },
  promoTags: {
    all: 'Todas las promociones',
    refund_token: 'Cupón de reembolso',
    viral_loop: 'Referral',
    auto_promo: 'Auto Promo',
    free_4_ever: 'GratisXsiempre',
  },
  relationships: {
    ROOMMATE: 'Mismo núcleo doméstico',
    FAMILY: 'Familia',
    FRIEND: 'Amigos',
    TEAMMATE: 'Compañeros de trabajo',
  },
  selfAcceptance: {
    false: 'Manual',
    true: 'Automática',
  },
  timeframes: {
    monthly: 'Mensual',
    annual: 'Anual',
  },
  visibilities: {
    public: 'Público',
    private: 'Privado',
  },
  walletTypes: {
    ALL: 'Todos los movimientos',
    PAYMENT: 'Pagos',
    PAYOUT: 'Retiros',
    REFUND: 'Reembolsos',
  },
} satisfies OptionLabels;
