const texts = {
  title: 'Que bom ver-te de novo!',
  description: {
    body: 'Já participaste neste grupo.\n\n&&',
    footer: 'Para voltares, envia um novo pedido ao admin. Só pagas quando for aceite.',
  },
  button: 'Entrar de novo',
};

export default texts;
