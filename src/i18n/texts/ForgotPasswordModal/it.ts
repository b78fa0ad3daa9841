const texts = {
  button: 'Invia',
};

export default texts;
