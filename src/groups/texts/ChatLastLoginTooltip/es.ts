const texts = {
  online: 'en línea',
  content: 'última conexión: $$',
};

export default texts;
