const texts = {
  info: 'Sobre o admin',
  activity: 'Atividade do admin',
  admin: 'Admin: &&',
  badge: 'Admin',
  badgeBoyDescription: 'Já há && pessoas a partilhar && na Mivelo!',
  email: 'Email verificado',
  cellphone: 'Telefone verificado',
  document: 'Documento verificado',
  cellphoneMissing: 'Telefone por verificar',
  documentMissing: 'Documento por verificar',
  trust: 'Confiança:',
  trustTooltipTitle: 'Confiança',
  trustTooltipDescription:
    'O nível de confiança diz até que ponto podes confiar no admin deste grupo.\n\nAumenta quando uma pessoa verifica os seus dados e se porta bem na Mivelo.',
  editRating: 'Alterar a tua avaliação',
  postCreated: {
    key: 'Grupos ativos:',
    single: '&& grupo',
    multiple: '&& grupos',
  },
  postCreatedFirstPerson: {
    single: '&& grupo',
    multiple: '&& grupos',
  },
  lastSession: {
    key: 'Último acesso:',
    online: 'Online',
    minutesAgo: 'Há poucos minutos',
    today: 'Hoje',
    lastDays: 'Há alguns dias',
    last30Days: 'Há algumas semanas',
    offline: 'Há alguns meses',
  },
  chatResponseTime: {
    key: 'Responde:',
    noValue: 'Não disponível',
    minute: 'Em menos de 1 minuto',
    '15minutes': 'Em 15 minutos',
    '30minutes': 'Em 30 minutos',
    hour: 'Em 1 hora',
    '6Hours': 'Em algumas horas',
    day: 'Em 1 dia',
    '7day': 'Em alguns dias',
    sleep: 'Em mais de 7 dias',
  },
};

export default texts;
