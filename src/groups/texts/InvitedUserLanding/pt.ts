const texts = {
  title: '{{fullname}} convidou-te para o seu grupo',
  shareMonthly: 'Partilha o custo de',
  monthly: 'Por mês',
  freeSlot: 'Lugares livres',
  outOfFive: '<h1>{{free}}</h1> de {{total}}',
  vaultlet: 'Vaultlet',
  accessInformation: 'Dados de acesso guardados',
  members: 'Participantes: {{count}}',
  signUp: 'Regista-te e entra no grupo',
  howItWorks: 'Descobre como funciona',
  invalidLink: 'O link do convite não é válido',
};

export default texts;
