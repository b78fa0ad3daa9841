const texts = {
  Errors: {
    state: 'Esta ciudad no está en el estado que has elegido',
  },
};

export default texts;
