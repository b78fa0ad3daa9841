const texts = {
  chatInfo: 'Info del chat',
  title: 'Chat del grupo',
  detail: 'Participantes',
};

export default texts;
