const texts = {
  pending: 'Pendentes',
  joined: 'Participo',
  created: 'Criados',
};

export default texts;
