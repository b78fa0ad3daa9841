const texts = {
  empty: 'Ainda não participas em nenhum grupo',
};

export default texts;
