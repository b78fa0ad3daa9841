const texts = {
  cardNumberTitle: 'Numero della carta',
  expDateTitle: 'Scadenza',
  cvcTitle: 'Codice CVC',
};

export default texts;
