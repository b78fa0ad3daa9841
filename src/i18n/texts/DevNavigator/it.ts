const texts = {
  button: 'Vai',
  description: 'Apri una schermata dal suo indirizzo',
  route: 'Indirizzo',
  routePlaceholder: 'es. /home/full',
  title: 'Vai a una schermata',
};

export default texts;
