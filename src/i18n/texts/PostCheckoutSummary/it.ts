const texts = {
  badgeShield: 'Il tuo pagamento è protetto: se il servizio non funziona, puoi chiedere un rimborso',
};

export default texts;
