const texts = {
  custom: 'Scopri di più',
};

export default texts;
