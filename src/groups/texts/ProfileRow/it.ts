const texts = {
  online: 'online',
  lastLogin: 'ultimo accesso: $$',
};

export default texts;
