const texts = {
  back: 'Servicios anteriores',
  forward: 'Más servicios',
  categories: 'Categorías',
  empty: 'Aquí todavía no hay grupos',
};

export default texts;
