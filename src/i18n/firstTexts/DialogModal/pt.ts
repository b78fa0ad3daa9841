const texts = {
  cancel: 'Voltar',
  confirm: 'Confirmar',
  submit: 'OK',
};

export default texts;
