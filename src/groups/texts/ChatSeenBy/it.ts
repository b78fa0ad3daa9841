const texts = {
  title: 'Visto da $$',
};

export default texts;
