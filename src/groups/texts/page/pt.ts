import type en from './en';

export default {
  CancelPostRequestDialog: {
    title: 'Retirar o pedido',
    description: 'Se confirmares, retiras o teu pedido para entrar neste grupo',
  },
  ChatPostModal: {
    title: 'Acesso ao chat',
    description:
      'Podes escrever no chat do grupo assim que o teu pedido for aceite.\nCarrega em “ENTRAR NO GRUPO” para o enviar.',
    asked: 'Podes escrever no chat do grupo assim que o teu pedido for aceite.',
    accepted: 'Podes escrever no chat do grupo assim que a tua quota estiver paga.',
    button: 'Percebi',
  },
  CustomPostModal: {
    title: 'Grupo personalizado',
    description:
      'Os detalhes deste grupo são todos decididos pelo admin.\nSe vires algo estranho ou ilícito, avisa o suporte',
    button: 'Continuar',
  },
  Error: {
    POST_NOT_FOUND: 'Este grupo já não existe',
    RatingPopup: {
      empty: 'Escolhe primeiro as estrelas de cada pergunta',
      send: 'Não conseguimos guardar a tua avaliação. Tenta de novo.',
    },
  },
  HeaderPost: {
    title: 'Admin',
    chat: 'Chat do grupo',
    settings: 'Definições do grupo',
    more: 'Mais',
  },
  HowPostModal: {
    titleAdmin: 'E agora?',
    titleJoiner: 'Como funciona?',
    button: 'Percebi',
    one: {
      admin: {
        title: 'Recebe pedidos',
        description: 'Avisamos-te sempre que alguém quiser entrar no teu grupo',
      },
      joiner: {
        title: 'Diz que relação têm',
        description: 'Confirma que relação tens com quem paga a subscrição',
      },
    },
    two: {
      admin: {
        title: 'Partilha e poupa',
        description: 'Dá as boas-vindas aos novos participantes e explica como usar o serviço',
      },
      joiner: {
        title: 'Envia o pedido',
        description: 'Pede para entrar no grupo e adiciona um método de pagamento',
      },
    },
    three: {
      admin: {
        title: 'Responde a tempo',
        description: 'Quando aceitas um pedido, essa pessoa pode pagar a quota e entrar no grupo',
      },
      joiner: {
        title: 'Chat privado',
        description:
          'Quando o admin te aceitar e a tua quota estiver paga, entras no grupo e podes escrever aos outros',
      },
    },
  },
  InvitedUserLanding: {
    title: '{{fullname}} convidou-te para o seu grupo',
    shareMonthly: 'Partilha o custo de',
    monthly: 'Por mês',
    freeSlot: 'Lugares livres',
    outOfFive: '<h1>{{free}}</h1> de {{total}}',
    vaultlet: 'Vaultlet',
    accessInformation: 'Dados de acesso guardados',
    members: 'Participantes: {{count}}',
    signUp: 'Regista-te e entra no grupo',
    full: 'Este grupo já não tem lugares livres',
    signUpOnly: 'Regista-te',
    findAnother: 'Regista-te e procura outro',
    howItWorks: 'Descobre como funciona',
    invalidLink: 'O link do convite não é válido',
  },
  Post: {
    infoBox: {
      attention: 'Atenção!',
      body: 'A Mivelo vai encerrar no teu país. Em breve deixa de haver pagamentos, e os teus grupos fecham 25 dias depois do último pagamento.',
      link: 'Lê o que acontece agora',
    },
    friendTitle: 'Amigos',
    familyTitle: 'Família',
    rommateTitle: 'Mesma residência',
    teammateTitle: 'Colegas',
    groupMembers: 'Participantes do grupo',
    headerSpots: 'Lugares livres',
    headerSpotsAdmin: 'Participantes',
    aboutGroups: 'Perguntas sobre os grupos',
    helpHowAdmin: 'E agora?',
    helpHowJoiner: 'E agora?',
    buttonCancelSuspension: 'Reativar o grupo',
    buttonConfirm: 'Confirmar o pagamento',
    buttonInReview: 'Grupo em verificação',
    buttonJoin: 'Entrar no grupo',
    buttonJoined: 'Abrir o chat',
    buttonKicked: 'Fora do grupo',
    buttonOwned: 'Partilhar o grupo',
    buttonPay: 'Ir para o pagamento',
    buttonPayFull: 'Grupo completo',
    buttonPaySummary: 'Pagar a tua quota',
    buttonPending: 'Pedido enviado',
    buttonRenew: 'Renovar a tua quota',
    buttonSubmitted: 'Pagamento em curso',
    buttonSuspended: 'Suspenso',
    buttonUnsubscribable: 'Sem novas entradas',
    buttonVaultlet: 'Ver os dados de acesso',
  },
  PostAcceptedCompleteModal: {
    title: 'Já não há lugares livres',
    description: {
      body: 'Lamentamos, o grupo está completo.\nO admin aceitou o teu pedido, mas outra pessoa pagou antes de ti e ficou com o último lugar.\n\n\n&&\n\n1. Procura outro grupo e envia o teu pedido\n\n2. Quando for aceite, paga logo para não perderes o lugar',
      footer: 'O que podes fazer agora?',
    },
    button: 'Procurar outro grupo',
  },
  PostAdminPanel: {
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
      noValue: 'Sem dados',
      minute: 'Em menos de 1 minuto',
      '15minutes': 'Em 15 minutos',
      '30minutes': 'Em 30 minutos',
      hour: 'Em 1 hora',
      '6Hours': 'Em algumas horas',
      day: 'Em 1 dia',
      '7day': 'Em alguns dias',
      sleep: 'Em mais de 7 dias',
    },
  },
  PostEditCover: {
    title: 'Escolhe a capa',
    description: 'Escolhe uma imagem que represente o serviço que partilhas',
    upload: 'Carregar imagem',
    confirm: 'Confirmar',
    cancel: 'Cancelar',
    cover: 'Capa {{number}}',
  },
  PostEditTitle: {
    title: 'Muda o nome do grupo',
    description:
      'Os grupos familiares já podem ter um nome próprio, para que os participantes vejam que serviço se partilha.',
    placeholder: 'Nome do grupo',
    save: 'Guardar',
    skip: 'Agora não',
  },
  PostHeader: {
    annual: 'Por ano',
    monthly: 'Por mês',
    nextPayment: 'Próximo pagamento',
    created: 'Grupo criado em',
    badgeShield: {
      inside: 'Pagamento protegido: se o serviço não funcionar, pede o teu dinheiro de volta',
      visitor: 'Só pagas quando o admin aceitar o teu pedido, e o pagamento está protegido',
      calendar: 'Vais ter acesso ao produto ou serviço:\n&&',
    },
  },
  PostOldJoinerModal: {
    title: 'Que bom ver-te de novo!',
    description: {
      body: 'Já participaste neste grupo.\n\n&&',
      footer: 'Para voltares, envia um novo pedido ao admin. Só pagas quando for aceite.',
    },
    button: 'Entrar de novo',
  },
  PostRequestsBanner: {
    title: 'Tens pedidos à espera',
    button: 'Ver todos',
  },
  QuitPostDialog: {
    title: 'Queres sair do grupo?',
    description:
      'Podes usar o serviço até &&. Depois sais do grupo e não pagas mais nenhuma quota\n\nSe tiveres direito a um reembolso, pede-o até && com “Pedir reembolso”, junto ao pagamento na tua Carteira',
    late: {
      title: 'Queres sair do grupo?',
      description: 'Podes usar o serviço até &&. Depois sais do grupo e não pagas mais nenhuma quota',
    },
    expired: {
      title: 'Queres sair do grupo?',
      description:
        'A tua última quota expirou a &&. Se confirmares, sais já do grupo e não pagas mais nenhuma quota.',
    },
  },
  RatingBanner: {
    ratingTitle: 'Como está a correr neste grupo?',
    ratingBannerButton: 'Avaliar',
  },
  RatingPopup: {
    leaveReview: 'Deixa a tua avaliação',
    editRatingHeader: 'A tua avaliação',
    overallRating: 'Avaliação geral',
    speedRating: 'O admin responde depressa?',
    kindnessRating: 'O admin é simpático?',
    communicationRating: 'O grupo está bem gerido?',
    editRatingButton: 'Atualizar',
    sendRating: 'Enviar',
  },
  RelationshipModal: {
    title: 'Relação',
    description: 'Escolhe a relação que tens com esta pessoa',
    button: 'Enviar',
  },
  Success: {
    thankyouMessage: 'Obrigado pela tua resposta!',
  },
} satisfies typeof en;
