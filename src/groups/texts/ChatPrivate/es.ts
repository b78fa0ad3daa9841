const texts = {
  close: {
    title: 'Parece que se ha perdido la conexión con el chat',
    button: 'Volver a conectar',
  },
};

export default texts;
