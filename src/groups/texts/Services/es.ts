const texts = {
  custom: 'Descubre más',
};

export default texts;
