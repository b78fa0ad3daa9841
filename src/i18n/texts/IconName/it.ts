const texts = {
  back: 'Indietro',
  close: 'Chiudi',
  retry: 'Riprova',
};

export default texts;
