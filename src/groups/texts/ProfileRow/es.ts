const texts = {
  online: 'en línea',
  lastLogin: 'última conexión: $$',
};

export default texts;
