const texts = {
  title: 'Escolhe a capa',
  description: 'Escolhe uma imagem que represente o serviço que partilhas',
  upload: 'Carregar imagem',
  confirm: 'Confirmar',
  cancel: 'Cancelar',
  cover: 'Capa {{number}}',
};

export default texts;
