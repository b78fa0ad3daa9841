const texts = {
  inputPlaceholder: 'Começa a escrever uma morada',
};

export default texts;
