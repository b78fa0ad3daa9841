const texts = {
  online: 'online',
  content: 'ultimo accesso: $$',
};

export default texts;
