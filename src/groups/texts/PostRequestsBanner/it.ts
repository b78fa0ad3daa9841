const texts = {
  title: 'Hai richieste in attesa per questo gruppo!',
  button: 'Vedi tutte',
};

export default texts;
