const texts = {
  available: 'Saldo actual',
  withdrawable: 'Listo para transferir',
  how: '¿Cómo funciona?',
  paymentsHistory: 'Historial de pagos',
  creditCard: 'Tarjeta de crédito %%',
  seeAll: 'Ver todo',
};

export default texts;
