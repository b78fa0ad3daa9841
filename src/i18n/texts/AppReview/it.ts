const texts = {
  title: 'Ti piace Mivelo?',
  body: 'Diccelo con le stelle. Ci vuole solo un secondo.',
  submit: 'Invia',
  later: 'Magari più tardi',
};

export default texts;
