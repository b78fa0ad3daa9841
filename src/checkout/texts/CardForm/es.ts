const texts = {
  cardNumberTitle: 'Número de tarjeta',
  expDateTitle: 'Caducidad',
  cvcTitle: 'Código de seguridad',
};

export default texts;
