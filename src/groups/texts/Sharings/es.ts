const texts = {
  pending: 'Pendientes',
  joined: 'Participo',
  created: 'Creados',
};

export default texts;
