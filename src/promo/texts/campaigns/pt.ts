import type en from './en';

export default {
  AdBlockCard: {
    row1: 'Ups…',
    row2: 'Estás a usar um bloqueador de anúncios:',
    row3: 'desativa-o e descobre a promoção para ti',
  },
  CrowdfundingCard: {
    title: 'TORNA-TE ACIONISTA',
    subtitle1: 'da Mivelo!',
    subtitle2: 'Já reunimos',
    subtitle3: 'mais de {{amount}}!',
    description: 'Mais de {{users}} investiram na Mivelo. Podes ser acionista a partir de {{amount}}',
    users: '{{customers}} pessoas',
  },
  CrowdfundingModal: {
    title: 'Uma parte da Mivelo pode ser tua!',
    message1: 'Mais de {{users}} já investiram na Mivelo e reunimos mais de {{amount}}!',
    message2:
      'Num vídeo explicamos-te o que é investir, porque achamos que vale a pena e como o fazer facilmente.',
    message3: 'Carrega no botão e descobre como te tornares acionista.',
    skip: 'Saltar este passo',
    findMore: 'DESCOBRE MAIS',
  },
  DisneyPlusCard: {
    title: 'Carrega na imagem e escolhe o plano anual por 89,99 € ou o mensal por 8,99 €',
  },
  DisneyPlusLanding: {
    title: 'Experimenta o Disney+ grátis durante 7 dias e depois começa a partilhar!',
    descriptionTitle:
      'Recomendamos que experimentes o Disney+ grátis antes de criares um grupo ou de entrares num.',
    footer: 'Quando a experiência acabar, cria um grupo: a tua subscrição && vai custar-te só §§ por mês!',
    saving: 'partilhada com outros',
    skip: 'Saltar este passo',
    buttonPurchase: 'Começar a experiência grátis',
  },
  F4E: {
    Landing: {
      header: {
        left: {
          Title: {
            single: 'Os teus serviços favoritos\ngrátis durante && mês',
            multiple: 'Os teus serviços favoritos\ngrátis durante && meses',
          },
        },
        right: {
          title: 'Começa por criar\num grupo',
          service: 'Escolhe o que partilhar',
          custom: 'Personalizado',
          button: 'Ativar a promoção',
        },
      },
      body: {
        title: 'Para ativares a promoção, basta seguires uns passos simples:',
        step: {
          1: { content: 'Cria um grupo público e preenche\ntodos os lugares livres' },
          2: { content: 'Mantém o grupo completo\ndurante 30 dias' },
          3: {
            Content: {
              single: 'A Mivelo oferece-te\n&& mês da tua subscrição!',
              multiple: 'A Mivelo oferece-te\n&& meses da tua subscrição!',
            },
          },
        },
      },
      footer: 'Consulta os ##',
      tos: 'Termos e condições',
      over: {
        title: 'Esta promoção é para o teu primeiro grupo',
        titleWithoutGroup: 'Esta promoção não está disponível para ti',
        button: 'Ver o que podes partilhar',
      },
    },
  },
  NetworkBanner: {
    surfsharkTitle: 'Protege a tua privacidade na internet',
    surfsharkButton: 'Quero a VPN',
    surfsharkDescription: '30 dias de garantia de devolução',
  },
  PromoHistory: {
    kind: 'Promoção',
  },
  PromotionToken: {
    createdAt: 'recebida a &&',
    deletedAt: 'eliminada a &&',
    receivedFrom: 'recebida de &&',
    redeemedAt: 'usada a &&',
    promo: {
      auto_promo: 'Promo',
      cross_selling_promo_joiner: 'Black Friday',
      free_4_ever: 'Grátis para ti',
      negative_balance_alignment_2019: 'Nota de crédito',
      promo_black_friday: 'Promo',
      refund_token: 'Taxa de serviço',
      viral_loop: 'Convida os teus amigos',
      viral_loop_init: 'Convida os teus amigos',
      viral_loop_v2: 'Convida os teus amigos',
      viral_loop_welcome: 'Convida os teus amigos',
    },
    status: {
      active: 'Ativa',
      all: 'Todas',
      invalid: 'Inválida',
      paused: 'Em pausa',
      pending: 'Pendente',
      progress: 'Em curso',
      redeem: 'Resgatada',
      refund_failed: 'Reembolso falhado',
      refund_pending: 'Reembolso pendente',
      refunded: 'Reembolsada',
      used: 'Usada',
    },
  },
} satisfies typeof en;
