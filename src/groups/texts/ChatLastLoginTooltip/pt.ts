const texts = {
  online: 'online',
  content: 'última ligação: $$',
};

export default texts;
