const texts = {
  message: 'Ups, parece que há um problema de ligação',
};

export default texts;
