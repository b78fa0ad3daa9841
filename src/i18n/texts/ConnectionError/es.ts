const texts = {
  message: 'Ups, parece que hay un problema de conexión',
};

export default texts;
