const texts = {
  title: 'Admin',
  chat: 'Chat do grupo',
  settings: 'Definições do grupo',
  more: 'Mais',
};

export default texts;
