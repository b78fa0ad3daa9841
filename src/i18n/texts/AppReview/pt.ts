const texts = {
  title: 'Gostas da Mivelo?',
  body: 'Diz-nos com estrelas. É só um segundo.',
  submit: 'Enviar',
  later: 'Talvez mais tarde',
};

export default texts;
