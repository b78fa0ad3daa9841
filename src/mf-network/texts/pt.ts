import type en from './en';

export default {
  'carousel-byCategories-streaming': 'Para quem adora TV',
  'carousel-byCategories-music': 'Para quem adora música',
  'carousel-byCategories-software': 'Para quem adora software',
  'carousel-byCategories-gaming': 'Para quem adora jogos',
  'carousel-byCategories-reading': 'Para quem adora ler',
  'carousel-byCategories-security': 'Para quem adora segurança',
  'carousel-byCategories-privacy': 'Para quem adora privacidade',
  'carousel-byCategories-sport': 'Para quem adora desporto',
  'carousel-byCategories-documentary': 'Para quem adora documentários',
  'carousel-byCategories-storage': 'Para quem adora a nuvem',
  'carousel-byCategories-education': 'Para quem adora aprender',
  'carousel-byCategories-photography': 'Para quem adora fotografia',
  'carousel-byCategories-others': 'Outros interesses',
  'carousel-byFriends': 'Sugestões dos teus amigos',
  'carousel-byServiceLikes': 'Com interesses parecidos',
  'carousel-can-like': 'Pode interessar-te',
  'carousel-new-groups': 'Novos grupos',
  'carousel-see-all': 'Ver tudo',
  'notifications-completed-group': 'O grupo está completo e agora não podes enviar pedidos',
  ServiceName: {
    custom: 'Descobre mais',
  },
  SharingCard: {
    'free-availability': 'LUGARES LIVRES',
    'free-availability_one': 'LUGAR LIVRE',
    frequency: 'POR MÊS',
    frequency_annual: 'POR ANO',
    'frequency-one': 'ESTE MÊS',
    'frequency-one_annual': 'ESTE ANO',
  },
  'carousel-back': 'Para trás',
  'carousel-forward': 'Para a frente',
  PostCard: { Label: { full: 'Completo' } },
  AdminInfoPanel: {
    title: 'Nível de confiança',
    'trust-description':
      'Indica até que ponto podes confiar no admin. Quanto mais alto, melhor corre a partilha.',
    'admin-activity-title': 'Atividade do admin',
    'admin-activity-last-access-title': 'Último acesso:',
    'admin-activity-last-access-value': 'Sem dados',
    'admin-activity-last-access-value_interval':
      '(0-5)[Online];(6-60)[Há poucos minutos];(61-1440)[Hoje];(1441-10080)[Há alguns dias];(10081-43230)[Há algumas semanas];(43231-inf)[Há alguns meses]',
    'admin-activity-avg-response-time-title': 'Responde:',
    'admin-activity-avg-response-time-value': 'Sem dados',
    'admin-activity-avg-response-time-value_interval':
      '(0-1)[Em poucos minutos];(2-15)[Em 15 minutos];(16-30)[Em 30 minutos];(31-60)[Em 1 hora];(61-360)[Em algumas horas];(361-1440)[Em 1 dia];(1441-10080)[Em alguns dias];(10081-inf)[De vez em quando]',
    'admin-activity-admin-of-title': 'Admin de:',
    'admin-activity-admin-of-value': 'Sem dados',
    'admin-activity-admin-of-value_interval':
      '(0-0)[{{count}} grupos];(1-1)[{{count}} grupo];(2-10)[{{count}} grupos];(11-inf)[Mais de 10 grupos]',
    'more-info': 'Mais informações',
    'more-actions-sharing-group': 'Página do grupo',
  },
} satisfies typeof en;
