import type { OptionLabels } from '../optionLists';

export default {
  categories: {
    1: 'Entretenimento',
    2: 'Trabalho de equipa',
    3: 'Software',
    4: 'Gaming',
  },
  contactTypes: {
    'admin-support': 'Suporte para administrador',
    'joiner-support': 'Suporte para participante',
    'refund-requests': 'Pedidos de reembolso',
    'withdraw-and-wallet-management': 'Levantamentos e gestão de carteira',
    documentation: 'Documentação',
    'platform-generic-info': 'Informação geral sobre a plataforma',
    'commercial-info': 'Informação de negócio',
  },
  documents: {
    IDENTITY_CARD: 'Cartão de identificação',
    DIGITAL_IDENTITY_CARD: 'Cartão de identificação eletrónico',
    DRIVING_LICENSE: 'Carta de condução',
    PASSPORT: 'Passaporte',
  },
  gender: {
    '': 'Nenhum',
    male: 'Masculino',
    female: 'Feminino',
  },
  periods: {
    trial: 'Só quero saber como funciona',
    three_months: 'Pelo menos 3 meses',
    six_months: 'Pelo menos 6 meses',
    no_limits: 'Mais de 6 meses',
  },
  promoTags: {
    all: 'Todas as Promoções',
    refund_token: 'Cupão de reembolso',
    viral_loop: 'Referência',
    auto_promo: 'Promoção automática',
    free_4_ever: 'Grátis para sempre',
  },
  relationships: {
    ROOMMATE: 'Mesma residência',
    FAMILY: 'Família',
    FRIEND: 'Amigos',
    TEAMMATE: 'Colegas',
  },
  selfAcceptance: {
    false: 'Manualmente',
    true: 'Automaticamente',
  },
  timeframes: {
    monthly: 'Mensalmente',
    annual: 'Anualmente',
  },
  visibilities: {
    public: 'Público',
    private: 'Privado',
  },
  walletTypes: {
    ALL: 'Todos os movimentos',
    PAYMENT: 'Pagamentos',
    PAYOUT: 'Levantamentos',
    REFUND: 'Reembolsos',
  },
} satisfies OptionLabels;
