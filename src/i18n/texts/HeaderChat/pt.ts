const texts = {
  chatInfo: 'Info do chat',
  title: 'Chat do grupo',
  detail: 'Participantes',
};

export default texts;
