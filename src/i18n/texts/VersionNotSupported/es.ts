const texts = {
  button: 'Actualizar',
  description: 'Esta versión de Mivelo ya no funciona.\nActualiza la app para seguir compartiendo.',
  title: 'Toca actualizar',
};

export default texts;
