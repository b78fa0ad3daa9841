const texts = {
  button: 'Actualizar ahora',
  description: 'La app que estás usando no está al día.\n\nPulsa abajo para pasar a la última versión.',
  title: 'Nueva versión disponible',
  progress: 'Descargando: {{share}} %',
  failed: 'No hemos podido descargar la nueva versión. Comprueba tu conexión e inténtalo de nuevo.',
  typed: 'Lo que has escrito aquí se perderá al actualizar. Cópialo antes si lo necesitas.',
};

export default texts;
