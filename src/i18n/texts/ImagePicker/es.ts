const texts = {
  title: 'Elige una imagen',
  library: 'De tus fotos',
  camera: 'Hacer una foto',
  cancel: 'Cancelar',
};

export default texts;
