const texts = {
  title: {
    save: 'Aggiungi la tua carta',
    autopromo: 'Mantieni il tuo posto',
  },
  description: {
    save: 'Partecipi a un gruppo, ma non hai una carta salvata per pagare la prossima quota.',
    autopromo:
      '&& ti ha regalato un periodo in &&.\n\nPer restare nel gruppo dopo il &&, aggiungi una carta.',
  },
  button: 'Salva la carta',
};

export default texts;
