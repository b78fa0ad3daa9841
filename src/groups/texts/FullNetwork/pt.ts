const texts = {
  categories: 'Categorias',
  empty: 'Aqui ainda não há grupos',
};

export default texts;
