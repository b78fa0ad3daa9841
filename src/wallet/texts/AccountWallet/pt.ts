const texts = {
  available: 'Saldo atual',
  withdrawable: 'Pronto a transferir',
  how: 'Como funciona?',
  paymentsHistory: 'Histórico de pagamentos',
  creditCard: 'Cartão de crédito %%',
  seeAll: 'Ver tudo',
};

export default texts;
