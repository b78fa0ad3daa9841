const texts = {
  title: 'Escolhe uma imagem',
  library: 'Das tuas fotos',
  camera: 'Tirar uma foto',
  cancel: 'Cancelar',
};

export default texts;
