const texts = {
  chatInfo: 'Info chat',
  title: 'Chat di gruppo',
  detail: 'Partecipanti',
};

export default texts;
