const texts = {
  number: 'Numero della carta\n%%',
};

export default texts;
