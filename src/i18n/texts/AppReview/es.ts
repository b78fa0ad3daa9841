const texts = {
  title: '¿Te gusta Mivelo?',
  body: 'Dínoslo con unas estrellas. Es solo un segundo.',
  submit: 'Enviar',
  later: 'Quizás más tarde',
};

export default texts;
