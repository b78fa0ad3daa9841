const texts = {
  body: 'Sei offline. Controlla la connessione e riprova.',
  button: 'Riprova',
};

export default texts;
