const texts = {
  message: 'Estamos a verificar o teu email…',
};

export default texts;
