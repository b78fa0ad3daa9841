const texts = {
  custom: 'Grupos personalizados',
};

export default texts;
