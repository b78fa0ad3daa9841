const texts = {
  FastCheckout: {
    Yes: {
      title: 'Pedido enviado!',
      description: 'Ainda não pagaste nada. E agora?',
      button: 'Voltar ao grupo',
    },
    No: {
      title: 'Pedido enviado!',
      description: 'Prepara o teu cartão enquanto o admin decide',
      button: 'Adicionar cartão',
    },
  },
  listOne: 'O admin lê o teu pedido e responde',
  listTwo: 'Avisamos-te logo',
  listThree: 'Pagas a tua quota e entras em &&',
  checkoutFinished:
    'Com o cartão guardado podes pagar assim que te aceitarem, antes que acabem os lugares. Até lá nada é cobrado.',
  tips: 'Bom saber',
  tipOne: 'Um perfil completo é aceite mais depressa.',
  tipTwo: 'Podes retirar o teu pedido a qualquer momento antes de pagares.',
};

export default texts;
