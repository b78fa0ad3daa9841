const texts = {
  custom: 'Descobre mais',
};

export default texts;
