const texts = {
  categories: 'Categorie',
  empty: 'Qui non ci sono ancora gruppi',
};

export default texts;
