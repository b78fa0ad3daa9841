const texts = {
  title: 'Como funcionam os reembolsos',
  subtitle: 'Podes pedir um reembolso nos 25 dias seguintes ao pagamento',
  description:
    'Se o pedido for aceite, o que pagaste volta ao teu método de pagamento e os custos de transação voltam como cupão para o próximo pagamento.',
  seeMore: 'Saber mais',
  button: {
    post: 'Voltar',
    refunds: 'Continuar',
  },
  step: {
    '0': {
      title: 'Pagamento da quota',
      description: 'Reembolso total: $$\nCustos de transação como cupão: $$',
    },
    '2': {
      title: 'Depois de 25 dias',
      description: 'A quota já não pode ser reembolsada',
    },
  },
};

export default texts;
