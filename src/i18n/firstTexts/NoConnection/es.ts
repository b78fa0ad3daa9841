const texts = {
  body: 'Estás sin conexión. Revisa tu red e inténtalo de nuevo.',
  button: 'Reintentar',
};

export default texts;
