const texts = {
  title: 'Visto por $$',
};

export default texts;
