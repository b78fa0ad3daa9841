const texts = {
  inputPlaceholder: 'Escribe una dirección',
};

export default texts;
