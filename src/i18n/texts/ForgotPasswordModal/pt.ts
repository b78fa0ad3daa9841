const texts = {
  button: 'Enviar',
};

export default texts;
