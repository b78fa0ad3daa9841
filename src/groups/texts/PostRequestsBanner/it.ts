const texts = {
  title: 'Hai richieste in attesa',
  button: 'Vedi tutte',
};

export default texts;
