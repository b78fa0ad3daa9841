const texts = {
  pending: 'In attesa',
  joined: 'Partecipo',
  created: 'Creati',
};

export default texts;
