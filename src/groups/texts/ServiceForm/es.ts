const texts = {
  allPlans: 'Todos los planes',
  plans: 'Planes',
  plansPlaceholder: 'Elige un plan',
};

export default texts;
