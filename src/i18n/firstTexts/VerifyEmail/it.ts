const texts = {
  message: 'Stiamo verificando la tua email…',
};

export default texts;
