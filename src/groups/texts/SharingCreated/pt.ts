const texts = {
  empty: 'Não criaste nenhum grupo',
};

export default texts;
