const texts = {
  title: 'Admin',
  chat: 'Chat del grupo',
  settings: 'Ajustes del grupo',
  more: 'Más',
};

export default texts;
