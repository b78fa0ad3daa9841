const texts = {
  button: 'Ir',
  description: 'Abre qualquer ecrã pelo seu endereço',
  route: 'Endereço',
  routePlaceholder: 'p. ex. /home/full',
  title: 'Ir para um ecrã',
};

export default texts;
