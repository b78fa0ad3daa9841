const texts = {
  feed: 'Actividad',
  'payment-history': 'Historial de pagos',
  'promo-history': 'Promociones',
  'credit-card': 'Tarjeta de crédito',
  support: 'Ayuda',
  profile: 'Perfil de usuario',
  migration: 'Actualización del Wallet',
  rules: 'Reglas para compartir',
  account: {
    title: 'Cuenta',
    trust: 'Fiabilidad',
    settings: 'Ajustes',
    wallet: 'Wallet',
    profile: 'Perfil',
    notifications: 'Notificaciones',
    security: 'Seguridad',
    privacy: 'Privacidad',
    language: 'Idioma',
    info: 'Información',
  },
  social: {
    title: 'Contactos',
    contacts: 'Tus amigos',
    invited: 'Solicitudes',
    incoming: 'Solicitudes',
    suggestions: 'Sugerencias para ti',
  },
  referral: {
    title: 'Invita a tus amigos',
    activated: 'Activados',
  },
};

export default texts;
