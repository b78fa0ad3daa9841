const texts = {
  cancel: 'Indietro',
  confirm: 'Conferma',
  submit: 'OK',
};

export default texts;
