const texts = {
  number: 'Número do cartão\n%%',
};

export default texts;
