import type en from './en';

export default {
  Referral: {
    title: 'Passa a palavra e ganha até <1>{{amount}}</1>',
    description:
      'Recebes <1>{{amount}}</1> por cada pessoa que se regista com o teu código e entra num grupo!',
    code: 'O teu código',
    invite: 'Convidar',
    steps: 'São só 3 passos',
    Share: {
      quote:
        'Olá! Sabias que poupo mais de 80% na Netflix, na Disney+ e na Now TV só por as partilhar na Mivelo?\n\nRegista-te na Mivelo com o código {{code}} e recebes um desconto de {{amount}}',
    },
    Tutorial: {
      0: 'Envia o código aos teus amigos',
      50: 'Recebem {{price}} para gastar na Mivelo',
      100: 'Recebes {{price}} por cada pessoa que usa o teu código e entra num grupo',
    },
  },
  ReferralShareModal: {
    title: 'Partilha o teu código',
    description: 'Carrega num dos botões para copiar',
    options: {
      link: {
        title: 'Convida amigos com um link',
        description: 'Pronto para as tuas redes sociais.',
      },
      code: {
        title: 'Convida amigos com um código',
        description: 'Em texto, mais fácil de passar.',
      },
    },
    termsOfUse: 'Ao participar, aceitas os <1>termos e condições</1> desta promoção.',
  },
  ReferralInvitations: {
    invite: 'Pessoas convidadas <1>({{invites}})</1>',
    emptyText: 'Aqui vais ver quem convidaste',
  },
  ReferralEarnings: {
    earned: 'Ganho',
    pending: 'Ganhos futuros',
    help: {
      title: 'O que é isto?',
      what: 'Os ganhos futuros são o saldo que desbloqueias sempre que alguém se regista com o teu código e entra num grupo.',
      when: 'São teus quando essa pessoa fica no grupo mais de 25 dias sem pedir um reembolso.',
      more: 'Encontras mais nos <1>termos e condições</1> da promoção.',
    },
  },
  ReferralLeaderboard: {
    title: 'Classificação',
    YEARLY: 'Anual',
    MONTHLY: 'Mensal',
    WEEKLY: 'Semanal',
    empty: 'Ainda ninguém ganhou nada. Começa tu!',
  },
  ReferralActivated: {
    EARNED: 'fez-te ganhar {{amount}}',
    REDEEMABLE: 'vai fazer-te ganhar {{amount}} daqui a {{days}} dias',
    tomorrow: 'vai fazer-te ganhar {{amount}} daqui a 1 dia',
    today: 'vai fazer-te ganhar {{amount}} hoje',
    PENDING: 'já tem conta, mas ainda não entrou em nenhum grupo',
    REFUNDED: 'entrou num grupo, mas depois saiu',
    find: 'Procurar',
    nobody: 'Ainda ninguém se registou com o teu código',
    notFound: 'Ninguém com esse nome se registou com o teu código',
  },
  ReferralWelcomeModal: {
    title: 'Passa a palavra e ganha dinheiro!',
    description: 'Ganha {{amount}} por cada amigo que se regista com o teu código e começa a partilhar',
    button: 'Convidar',
    leaderboard: {
      title:
        'Passa a palavra e ganha {{amount}} em dinheiro que podes levantar por cada amigo que começa a partilhar',
      description: '{{leader}} está em 1.º lugar! Já ganhou {{amount}}.',
    },
  },
  ReferralJoinerWelcomeModal: {
    title0: 'Parabéns!',
    title1: 'Você obteve um voucher de',
    description:
      'Não te esqueças de agradecer a <strong>{{fullName}}</strong> por te ter convidado. O cupão vai ser aplicado automaticamente ao teu primeiro pagamento.',
    button: 'Continuar',
  },
} satisfies typeof en;
