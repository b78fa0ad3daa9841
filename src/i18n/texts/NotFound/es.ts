const texts = {
  message: 'No hay resultados',
};

export default texts;
