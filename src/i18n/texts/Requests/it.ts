const texts = {
  empty: 'Non hai richieste',
};

export default texts;
