const texts = {
  title: 'Relazione',
  description: 'Scegli che relazione hai con questa persona',
  button: 'Invia',
};

export default texts;
