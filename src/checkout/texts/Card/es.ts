const texts = {
  number: 'Número de tarjeta\n%%',
};

export default texts;
