const texts = {
  allPlans: 'Todos os planos',
  plans: 'Planos',
  plansPlaceholder: 'Escolhe um plano',
};

export default texts;
