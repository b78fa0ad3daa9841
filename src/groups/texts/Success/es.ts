const texts = {
  thankyouMessage: '¡Gracias por tu respuesta!',
};

export default texts;
