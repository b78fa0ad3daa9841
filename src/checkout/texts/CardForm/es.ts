const texts = {
  cardNumberTitle: 'Número de tarjeta',
  expDateTitle: 'Caducidad',
  cvcTitle: 'Código CVC',
};

export default texts;
