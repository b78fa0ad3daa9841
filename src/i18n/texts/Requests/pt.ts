const texts = {
  empty: 'Não tens pedidos',
};

export default texts;
