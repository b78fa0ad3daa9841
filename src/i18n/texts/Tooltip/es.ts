const texts = {
  disabled: 'No disponible por ahora',
};

export default texts;
