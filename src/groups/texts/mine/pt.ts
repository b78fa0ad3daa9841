import type en from './en';

export default {
  PostCard: {
    UserVerifiedBadge: {
      verified: 'Esta pessoa verificou um documento de identificação',
      verifiedCurrentUser: 'Verificaste o teu documento de identificação',
    },
    PostPrice: {
      monthly: {
        priceWithPromo: 'este mês',
        priceWithoutPromo: 'por mês',
      },
      annual: {
        priceWithPromo: 'este ano',
        priceWithoutPromo: 'por ano',
      },
    },
    Vaultlet: {
      default: {
        MISSING: 'Acesso por guardar',
        UNKNOWN: 'Acesso guardado',
        VALID: 'Acesso confirmado',
        WRONG: 'Acesso errado',
      },
      spotify: {
        MISSING: 'Morada por guardar',
        UNKNOWN: 'Morada guardada',
        VALID: 'Morada confirmada',
        WRONG: 'Morada errada',
      },
    },
    Label: {
      pendingPayment: 'Por pagar',
      suspended: 'Suspenso',
      full: 'Completo',
      pending: 'Pendente',
      pendingRequests: 'Novos pedidos',
      accepted: 'Pedido aceite',
      custom: 'Personalizado',
      ended: 'Terminado',
    },
    ratingTooltip: 'A satisfação dos participantes com este admin',
    createdAt: 'Criado em:',
    trust: 'Confiança:',
    rating: 'Avaliação:',
    ratingNotPresent: 'Não disponível',
    freeSlot: 'lugar livre',
    freeSlots: 'lugares livres',
    postVisibilityTitle: 'Visibilidade:',
    postVisibilityPublic: 'Público',
    postVisibilityPrivate: 'Privado',
    activeUser: 'participante',
    activeUsers: 'participantes',
    manualRenew: 'Renovação manual',
    automaticRenew: 'Renovação automática',
    leaving: 'Vais sair a:',
    paymentSentDate: 'Último pagamento:',
  },
  SharingCreated: {
    empty: 'Não criaste nenhum grupo',
  },
  SharingJoined: {
    empty: 'Ainda não participas em nenhum grupo',
  },
  SharingPending: {
    empty: 'Não enviaste nenhum pedido',
  },
  Sharings: {
    pending: 'Pendentes',
    joined: 'Participo',
    created: 'Criados',
    experiences: 'Experiências',
  },
} satisfies typeof en;
