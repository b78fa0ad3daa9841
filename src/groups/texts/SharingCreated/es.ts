const texts = {
  empty: 'No has creado ningún grupo',
};

export default texts;
