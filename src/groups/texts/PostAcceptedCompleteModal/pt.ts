const texts = {
  title: 'Já não há lugares livres',
  description: {
    body: 'Lamentamos, o grupo está completo.\nO admin aceitou o teu pedido, mas outra pessoa pagou antes de ti e ficou com o último lugar.\n\n\n&&\n\n1. Procura outro grupo e envia o teu pedido\n\n2. Quando for aceite, paga logo para não perderes o lugar',
    footer: 'O que podes fazer agora?',
  },
  button: 'Procurar outro grupo',
};

export default texts;
