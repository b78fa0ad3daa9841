const texts = {
  searchPlaceholder: 'Cerca gruppi',
};

export default texts;
