const texts = {
  cardNumberTitle: 'Numero della carta',
  expDateTitle: 'Scadenza',
  cvcTitle: 'Codice di sicurezza',
};

export default texts;
