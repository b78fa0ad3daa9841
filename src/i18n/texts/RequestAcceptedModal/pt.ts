const texts = {
  title: 'Pedido aceite',
  description:
    'Um novo participante vai aparecer no teu grupo assim que pagar a quota.\n\nO chat é o lugar certo para dizer olá e explicar como funciona o serviço.',
  button: 'Ir para o chat',
};

export default texts;
