const texts = {
  close: {
    title: 'La connessione con la chat si è interrotta',
    button: 'Riconnetti',
  },
};

export default texts;
