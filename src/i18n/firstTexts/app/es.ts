import type en from './en';

export default {
  DialogModal: {
    cancel: 'Volver',
    confirm: 'Confirmar',
    submit: 'OK',
  },
  HeaderClassic: {
    avatarMenu: {
      account: 'Cuenta',
      contacts: 'Contactos',
      faqs: 'Ayuda',
      logout: 'Salir',
      trust: 'Fiabilidad',
      wallet: 'Wallet',
    },
    groupMenu: {
      create: 'Crear grupo',
      created: 'Creados',
      joined: 'Participo',
      network: 'Network',
      pending: 'Pendientes',
      sharings: 'Mis grupos',
    },
  },
  IconName: {
    back: 'Volver',
    close: 'Cerrar',
    month: 'Mes',
    year: 'Año',
    previousMonth: 'Mes anterior',
    nextMonth: 'Mes siguiente',
  },
  Loader: {
    generic: 'Cargando',
    saveCard: 'Guardando tu tarjeta de crédito',
  },
  VersionModal: {
    button: 'Actualizar ahora',
    description: 'La app que estás usando no está al día.\n\nPulsa abajo para pasar a la última versión.',
    title: 'Nueva versión disponible',
    progress: 'Descargando: {{share}} %',
    failed: 'No hemos podido descargar la nueva versión. Comprueba tu conexión e inténtalo de nuevo.',
    typed: 'Lo que has escrito aquí se perderá al actualizar. Cópialo antes si lo necesitas.',
  },
  VersionNotSupported: {
    button: 'Actualizar',
    description: 'Esta versión de Mivelo ya no funciona.\nActualiza la app para seguir compartiendo.',
    title: 'Es hora de actualizar',
  },
  find: 'Buscar',
  continue: 'Continuar',
  'NavBar.items.network': 'Network',
  'NavBar.items.groups': 'Grupos',
  'NavBar.items.social': 'Contactos',
  'NavBar.items.menu': 'Menú',
  appVersion: 'Versión de la app',
  'NavBar.items.help': 'Faqs',
} satisfies typeof en;
