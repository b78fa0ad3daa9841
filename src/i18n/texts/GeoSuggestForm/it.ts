const texts = {
  inputPlaceholder: 'Inizia a scrivere un indirizzo',
};

export default texts;
