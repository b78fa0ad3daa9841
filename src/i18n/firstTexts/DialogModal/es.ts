const texts = {
  cancel: 'Volver',
  confirm: 'Confirmar',
  submit: 'OK',
};

export default texts;
