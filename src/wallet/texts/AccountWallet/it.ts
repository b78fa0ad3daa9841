const texts = {
  available: 'Saldo attuale',
  withdrawable: 'Pronto da trasferire',
  how: 'Come funziona?',
  paymentsHistory: 'Storico dei pagamenti',
  creditCard: 'Carta di credito %%',
  seeAll: 'Vedi tutti',
};

export default texts;
