const texts = {
  categories: 'Categorías',
  empty: 'Aquí todavía no hay grupos',
};

export default texts;
