const texts = {
  empty: 'Non hai inviato richieste',
};

export default texts;
