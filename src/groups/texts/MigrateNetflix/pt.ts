const texts = {
  title: 'Renova a Netflix',
  Details: {
    description:
      'Estamos a renovar os grupos da Netflix! Houve mudanças importantes: passa o teu grupo para um dos novos planos, para tudo funcionar melhor.',
    list: {
      title: 'Só 3 passos',
      description_1: 'Carrega em “Continuar”',
      description_2: 'Escolhe o plano que melhor te serve',
      description_3: 'Escolhe os participantes que queres manter no grupo',
    },
  },
  SelectPlan: {
    title: 'Escolhe um plano',
    description: 'Escolhe o plano que melhor te serve',
    maxUser: 'Lugares para participantes: {{totalSlots}}',
    month: 'mês',
    duration: { MONTHLY: 'Subscrição mensal', ANNUAL: 'Subscrição anual' },
  },
  Joiners: {
    description: 'Escolhe os participantes',
    chosen: 'Lugares ocupados: {{members}}/{{totalSlots}}. Quem não escolheres perde o lugar no grupo.',
    button: 'Mudar de plano',
  },
  LeaveOut: {
    title: 'Deixar alguém de fora?',
    description: 'Quem não passa para o novo plano perde o lugar no grupo:\n&&',
  },
  Success: {
    title: 'O teu grupo tem um novo plano!',
    description:
      'Encontras o grupo em “Criados” com os participantes que escolheste, o novo preço e a mesma data de renovação.',
    button: 'Ir para o grupo',
  },
};

export default texts;
