const texts = {
  custom: 'Gruppi personalizzati',
};

export default texts;
