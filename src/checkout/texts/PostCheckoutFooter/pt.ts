const texts = {
  details: 'Detalhes',
};

export default texts;
