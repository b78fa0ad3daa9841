const texts = {
  details: 'Dettagli',
};

export default texts;
