const texts = {
  title: 'Tens pedidos à espera',
  button: 'Ver todos',
};

export default texts;
