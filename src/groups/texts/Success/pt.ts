const texts = {
  thankyouMessage: 'Obrigado pela tua resposta!',
};

export default texts;
