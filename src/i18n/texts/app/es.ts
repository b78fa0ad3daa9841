import type en from './en';

export default {
  AppReview: {
    title: '¿Te gusta Mivelo?',
    body: 'Dínoslo con unas estrellas. Es solo un segundo.',
    submit: 'Enviar',
    later: 'Quizás más tarde',
  },
  Header: {
    searchPlaceholder: 'Buscar grupos',
    home: 'Inicio',
    account: 'Cuenta',
    referral: 'Invita a amigos',
    notifications: 'Notificaciones',
  },
  MenuBar: {
    profile: 'Perfil',
    trust: 'Fiabilidad',
    wallet: 'Wallet',
    invite: 'Invita a amigos',
    support: 'Ayuda',
    settings: 'Ajustes',
    logout: 'Salir',
  },
  NewHeader: {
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
  },
  NotFound: {
    message: 'No hay resultados',
  },
  NotificationsPager: {
    requests: 'Solicitudes',
    notifications: 'Notificaciones',
    request: 'Solicitud',
    notification: 'Notificación',
  },
  PromoModal: {
    button: 'Entendido',
    description: '¡Felicidades! Has recibido un cupón de && para empezar a compartir.',
    title: '¡Un regalo para ti!',
  },
  PaymentHistory: {
    promo: {
      free_4_ever: 'Gratis para ti',
    },
  },
  OpenOutside: {
    waiting: 'Un momento…',
    title: 'Tu página está lista',
    description: 'Tu navegador no la ha abierto automáticamente',
    button: 'Abrir',
  },
} satisfies typeof en;
