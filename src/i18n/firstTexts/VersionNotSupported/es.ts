const texts = {
  button: 'Actualizar',
  description: 'Esta versión de Mivelo ya no funciona.\nActualiza la app para seguir compartiendo.',
  title: 'Es hora de actualizar',
};

export default texts;
