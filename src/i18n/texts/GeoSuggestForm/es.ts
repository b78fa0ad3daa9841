const texts = {
  inputPlaceholder: 'Empieza a escribir una dirección',
};

export default texts;
