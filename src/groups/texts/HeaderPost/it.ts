const texts = {
  title: 'Admin',
  chat: 'Chat del gruppo',
  settings: 'Impostazioni del gruppo',
  more: 'Altro',
};

export default texts;
