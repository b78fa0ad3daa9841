const texts = {
  empty: 'Não enviaste nenhum pedido',
};

export default texts;
