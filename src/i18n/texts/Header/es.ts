const texts = {
  searchPlaceholder: 'Buscar grupos',
};

export default texts;
