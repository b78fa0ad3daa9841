const texts = {
  online: 'online',
  lastLogin: 'última ligação: $$',
};

export default texts;
