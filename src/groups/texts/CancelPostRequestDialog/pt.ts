const texts = {
  title: 'Retirar o pedido',
  description: 'Se confirmares, retiras o teu pedido para entrar neste grupo',
};

export default texts;
