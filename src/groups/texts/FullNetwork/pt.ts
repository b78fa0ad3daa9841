const texts = {
  back: 'Serviços anteriores',
  forward: 'Mais serviços',
  categories: 'Categorias',
  empty: 'Aqui ainda não há grupos',
};

export default texts;
