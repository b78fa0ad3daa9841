import type en from './en';

export default {
  DialogModal: {
    cancel: 'Volver',
    confirm: 'Confirmar',
    submit: 'OK',
  },
  HeaderClassic: {
    avatarMenu: {
      logout: 'Salir',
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
} satisfies typeof en;
