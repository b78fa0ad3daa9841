const texts = {
  disabled: 'Al momento non disponibile',
};

export default texts;
