const texts = {
  title: 'Os teus pedidos',
  description: 'Aqui vês quem quer entrar no teu grupo',
};

export default texts;
