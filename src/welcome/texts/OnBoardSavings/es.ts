const texts = {
  discoverSaving: 'Descubre cuánto ahorras',
  savingTitle: 'Si compartes el coste de {{services}}, ahorrarás:',
  ofSaving: '¡de ahorro al año!',
};

export default texts;
