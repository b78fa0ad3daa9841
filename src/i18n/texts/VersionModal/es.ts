const texts = {
  button: 'Actualizar ahora',
  description: 'La app que estás usando no está al día.\n\nPulsa abajo para pasar a la última versión.',
  title: 'Nueva versión disponible',
};

export default texts;
