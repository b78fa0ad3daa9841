const texts = {
  back: 'Indietro',
  close: 'Chiudi',
  retry: 'Riprova',
  password: 'mostra o nascondi la password',
};

export default texts;
