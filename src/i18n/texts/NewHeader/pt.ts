const texts = {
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
};

export default texts;
