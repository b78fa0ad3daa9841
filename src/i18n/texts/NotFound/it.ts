const texts = {
  message: 'Nessun risultato',
};

export default texts;
