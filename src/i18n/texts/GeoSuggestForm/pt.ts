const texts = {
  inputPlaceholder: 'Escreve uma morada',
};

export default texts;
