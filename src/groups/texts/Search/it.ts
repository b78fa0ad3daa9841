const texts = {
  title: 'Scrivi nel campo di ricerca il nome del servizio che vuoi trovare',
  empty: 'Nessun gruppo trovato. Prova con un altro nome.',
};

export default texts;
