const texts = {
  discoverSaving: 'Descobre quanto poupas',
  savingTitle: 'Ao partilhares o custo de {{services}}, vais poupar:',
  ofSaving: 'de poupança por ano!',
};

export default texts;
