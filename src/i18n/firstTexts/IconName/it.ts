const texts = {
  back: 'Indietro',
  close: 'Chiudi',
  retry: 'Riprova',
  password: 'mostra o nascondi la password',
  month: 'Mese',
  year: 'Anno',
  previousMonth: 'Mese precedente',
  nextMonth: 'Mese successivo',
};

export default texts;
