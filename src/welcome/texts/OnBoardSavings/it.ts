const texts = {
  discoverSaving: 'Scopri quanto risparmi',
  savingTitle: 'Condividendo il costo di {{services}} risparmierai:',
  ofSaving: 'di risparmio all’anno!',
};

export default texts;
