const texts = {
  empty: 'Non hai creato nessun gruppo',
};

export default texts;
