const texts = {
  thankyouMessage: 'Grazie per la risposta!',
};

export default texts;
