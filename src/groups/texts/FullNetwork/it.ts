const texts = {
  back: 'Servizi precedenti',
  forward: 'Altri servizi',
  categories: 'Categorie',
  empty: 'Qui non ci sono ancora gruppi',
};

export default texts;
