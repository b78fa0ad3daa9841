const texts = {
  cardNumberTitle: 'Número do cartão',
  expDateTitle: 'Validade',
  cvcTitle: 'Código de segurança',
};

export default texts;
