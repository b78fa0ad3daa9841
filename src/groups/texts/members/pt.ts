import type en from './en';

export default {
  DeletePostDialog: {
    empty: {
      title: 'Fechar o grupo',
      description: 'Queres mesmo fechar o teu grupo?',
    },
    full: {
      title: 'Suspender o grupo',
      description:
        'Antes de continuares: os participantes têm de poder usar o serviço até &&\n\nDepois saem do grupo, que se fecha sozinho\n\n&&\nSe tiverem problemas com o serviço, têm direito a um reembolso',
      remember: 'Lembra-te!',
      lastShare: 'ao fim da última quota que pagaram',
    },
  },
  EditPostModal: {
    title: 'Definições do grupo',
    cover: 'Mudar a capa',
    availabilityTitle: 'Número máximo de participantes',
    availabilityPlaceholder: 'Escolhe um número',
    slotsKept: 'Os participantes e as pessoas que aceitaste mantêm o lugar',
    visibilityTitle: 'Visibilidade do grupo',
    visibilityPublicTitle: 'Público',
    visibilityPrivateTitle: 'Privado',
    buttonConfirm: 'Confirmar',
    buttonDelete: 'Fechar o grupo',
    migrate: 'Mudar de plano',
  },
  KickDialog: {
    title: 'Remover do grupo',
    description: 'Se continuares, esta pessoa sai do teu grupo quando expirar a última quota que pagou &&',
    expired: {
      title: 'Remover do grupo',
      description: 'A última quota desta pessoa expirou a &&. Se continuares, sai já do teu grupo.',
    },
  },
  MigrateNetflix: {
    title: 'Muda o plano da Netflix',
    Details: {
      description:
        'Os grupos da Netflix vão mudar: passa o teu para um dos novos planos, para tudo funcionar melhor.',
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
      maxUserForOne: '{{totalSlots}} lugar para participantes',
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
  },
  PostMembers: {
    admin: 'Admin',
    expired: 'Quota expirada a &&',
    expires: 'Expira a &&',
    joinerSince: 'No grupo desde &&',
    rememberPayment: 'Pedir pagamento',
    willExpire: 'Sai do grupo a &&',
    youWillExpire: 'Sais do grupo a &&',
  },
  PostMoreModal: {
    title: 'Mais opções',
    invite: 'Convidar para o grupo',
    editRating: 'Alterar a avaliação',
    askRefund: 'Pedir reembolso',
    cancelRefund: 'Cancelar o reembolso',
    quit: 'Sair do grupo',
    cancel: 'Retirar o pedido',
  },
  PostRequestsModal: {
    title: 'Os teus pedidos',
    description: 'Aqui vês quem quer entrar no teu grupo',
  },
  RememberPaymentModal: {
    title: 'Pagamento pedido',
    description:
      'Enviámos um email a lembrar o pagamento\n\nSe não chegar em 48 horas, aconselhamos-te a remover esta pessoa com o X ao lado do nome',
    button: 'Percebi',
  },
  SharePostModal: {
    title: 'Convida alguém para o grupo',
    inviteVia: 'Convida por',
    inviteFriends: 'Convida os teus amigos na Mivelo',
    findFriends: 'Encontra os teus amigos',
    search: 'Procura por nome',
  },
  SharePostsModal: {
    title: 'Encontra mais participantes',
    description: 'Partilha o link no Facebook ou no WhatsApp: assim o grupo enche muito mais depressa',
    quoteForOne:
      'Estou a partilhar && na Mivelo!\n\nEntra no meu grupo e usa && por apenas && por mês.\nSó resta && lugar livre. Não esperes mais!',
    quote:
      'Estou a partilhar && na Mivelo!\n\nEntra no meu grupo e usa && por apenas && por mês.\nLugares livres: &&. Não esperes mais!',
    slots: 'Lugares livres: &&/&&',
    button: { later: 'Mais tarde' },
  },
} satisfies typeof en;
