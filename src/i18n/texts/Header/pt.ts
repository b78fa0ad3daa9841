const texts = {
  searchPlaceholder: 'Procurar grupos',
};

export default texts;
