import type en from './en';

export default {
  AppReview: {
    title: 'Gostas da Mivelo?',
    body: 'Diz-nos com estrelas. É só um segundo.',
    submit: 'Enviar',
    later: 'Talvez mais tarde',
  },
  Header: {
    searchPlaceholder: 'Procurar grupos',
    home: 'Início',
    account: 'Conta',
    referral: 'Convida amigos',
    notifications: 'Notificações',
  },
  MenuBar: {
    profile: 'Perfil',
    trust: 'Confiança',
    wallet: 'Carteira',
    invite: 'Convida amigos',
    support: 'Suporte',
    settings: 'Definições',
    logout: 'Sair',
  },
  NewHeader: {
    feed: 'Atividade',
    'payment-history': 'Histórico de pagamentos',
    'promo-history': 'Promoções',
    'credit-card': 'Cartão de crédito',
    support: 'Suporte',
    profile: 'Perfil do utilizador',
    migration: 'Atualização da Carteira',
    rules: 'Regras de partilha',
    account: {
      title: 'Conta',
      trust: 'Confiança',
      settings: 'Definições',
      wallet: 'Carteira',
      profile: 'Perfil',
      notifications: 'Notificações',
      security: 'Segurança',
      privacy: 'Privacidade',
      language: 'Idioma',
      info: 'Informações',
    },
    social: {
      title: 'Contactos',
      contacts: 'Os teus amigos',
      invited: 'Pedidos',
      incoming: 'Pedidos',
      suggestions: 'Sugestões para ti',
    },
    referral: {
      title: 'Convida amigos',
      activated: 'Ativados',
    },
  },
  NotFound: {
    message: 'Nenhum resultado',
  },
  NotificationsPager: {
    requests: 'Pedidos',
    notifications: 'Notificações',
    request: 'Pedido',
    notification: 'Notificação',
  },
  PromoModal: {
    button: 'Percebi',
    description: 'Parabéns! Recebeste um cupão de && para começares a partilhar.',
    title: 'Uma oferta para ti!',
  },
  PaymentHistory: {
    promo: {
      free_4_ever: 'Grátis para ti',
    },
  },
  OpenOutside: {
    waiting: 'Um momento…',
    title: 'A tua página está pronta',
    description: 'O teu navegador não a abriu automaticamente',
    button: 'Abrir',
  },
} satisfies typeof en;
