const texts = {
  title: 'Chiedi un rimborso',
  description: 'Raccontaci che cosa non ha funzionato. Lo legge anche l’admin del gruppo.',
  message: 'Motivo',
  messagePlaceholder: 'Perché vuoi indietro la tua quota?',
  max: 'Caratteri disponibili: %%',
  button: 'Invia',
};

export default texts;
