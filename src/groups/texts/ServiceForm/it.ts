const texts = {
  allPlans: 'Tutti i piani',
  plans: 'Piani',
  plansPlaceholder: 'Scegli un piano',
};

export default texts;
