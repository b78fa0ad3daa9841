const texts = {
  close: {
    title: 'Parece que a ligação ao chat se perdeu',
    button: 'Voltar a ligar',
  },
};

export default texts;
