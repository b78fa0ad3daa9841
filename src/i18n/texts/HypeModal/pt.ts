const texts = {
  button: 'Percebi',
  description: 'Não te esqueças de inserir o código && para receberes 10 € de oferta no HYPE',
  title: 'Uma oferta do HYPE',
};

export default texts;
