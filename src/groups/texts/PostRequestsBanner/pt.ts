const texts = {
  title: 'Tens pedidos à espera para este grupo!',
  button: 'Ver todos',
};

export default texts;
