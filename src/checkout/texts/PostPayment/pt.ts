const texts = {
  titleCard: 'Pagamento',
  titleNoCard: 'Adiciona o teu cartão',
  payWith: 'Aceitamos',
  creditCardTitle: 'Dados do cartão',
  typeTitle: 'Pagar com',
  typeCard: 'O meu cartão guardado',
  typeChange: 'Outro cartão',
  button: 'Confirmar',
  spinner: 'O teu pagamento está a caminho…',
  buttonPay: 'Pagar $$',
  whenCharge: {
    card: {
      title: 'Agora não pagas nada',
      description:
        'Quando o admin aceitar o teu pedido, volta ao grupo e paga a tua quota. Nada é cobrado sem ti.',
    },
    noCard: {
      description:
        'Agora só guardamos o teu cartão. Pagas a tua quota mais tarde, quando o admin aceitar o teu pedido.',
    },
  },
  info: 'Avisamos-te assim que o admin responder.',
};

export default texts;
