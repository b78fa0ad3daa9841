const texts = {
  disabled: 'Indisponível de momento',
};

export default texts;
