const texts = {
  cardNumberTitle: 'Número do cartão',
  expDateTitle: 'Validade',
  cvcTitle: 'Código CVC',
};

export default texts;
