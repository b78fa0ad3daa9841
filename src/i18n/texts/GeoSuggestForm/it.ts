const texts = {
  inputPlaceholder: 'Scrivi un indirizzo',
};

export default texts;
