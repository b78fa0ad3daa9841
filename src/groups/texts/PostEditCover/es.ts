const texts = {
  title: 'Elige la portada',
  description: 'Elige una imagen que represente el servicio que compartes',
  upload: 'Subir imagen',
  confirm: 'Confirmar',
  cancel: 'Cancelar',
  cover: 'Portada {{number}}',
};

export default texts;
