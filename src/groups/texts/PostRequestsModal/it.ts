const texts = {
  title: 'Le tue richieste',
  description: 'Qui vedi chi vuole entrare nel tuo gruppo',
};

export default texts;
