import type en from './en';

export default {
  AdBlockCard: {
    row1: 'Vaya…',
    row2: 'Tienes un bloqueador de anuncios:',
    row3: 'desactívalo y descubre la promoción que hay para ti',
  },
  CrowdfundingCard: {
    title: 'HAZTE ACCIONISTA',
    subtitle1: 'de Mivelo',
    subtitle2: 'Ya hemos reunido',
    subtitle3: '¡más de {{amount}}!',
    description: 'Más de {{users}} han invertido en Mivelo. Puedes ser accionista desde {{amount}}',
    users: '{{customers}} personas',
  },
  CrowdfundingModal: {
    title: '¡Una parte de Mivelo puede ser tuya!',
    message1: 'Más de {{users}} ya han invertido en Mivelo y hemos reunido más de {{amount}}.',
    message2:
      'En un vídeo te explicamos qué supone invertir, por qué creemos que vale la pena y cómo hacerlo fácilmente.',
    message3: 'Pulsa el botón y descubre cómo hacerte accionista.',
    skip: 'Saltar este paso',
    findMore: 'DESCUBRE MÁS',
  },
  DisneyPlusCard: {
    title: 'Pulsa la imagen y elige el plan anual por 89,99 € o el mensual por 8,99 €',
  },
  DisneyPlusLanding: {
    title: '¡Prueba Disney+ gratis 7 días y después empieza a compartir!',
    descriptionTitle: 'Te recomendamos probar Disney+ gratis antes de crear un grupo o unirte a uno.',
    footer: 'Cuando acabe la prueba, crea un grupo: tu suscripción && te costará solo §§ al mes.',
    saving: 'compartida con otros',
    skip: 'Saltar este paso',
    buttonPurchase: 'Empezar la prueba gratis',
  },
  F4E: {
    Landing: {
      header: {
        left: {
          Title: {
            single: 'Tus servicios favoritos\ngratis durante && mes',
            multiple: 'Tus servicios favoritos\ngratis durante && meses',
          },
        },
        right: {
          title: 'Empieza por crear\nun grupo',
          service: 'Elige qué quieres compartir',
          custom: 'Personalizado',
          button: 'Activar la promoción',
        },
      },
      body: {
        title: 'Para activar la promoción solo tienes que seguir unos pasos sencillos:',
        step: {
          1: { content: 'Crea un grupo público y llena\ntodos los puestos libres' },
          2: { content: 'Mantén el grupo completo\ndurante 30 días' },
          3: {
            Content: {
              single: '¡Mivelo te regala\n&& mes de tu suscripción!',
              multiple: '¡Mivelo te regala\n&& meses de tu suscripción!',
            },
          },
        },
      },
      footer: 'Consulta los ##',
      tos: 'Términos y condiciones',
      over: {
        title: 'Esta promoción es para tu primer grupo',
        titleWithoutGroup: 'Esta promoción no está disponible para ti',
        button: 'Ver qué puedes compartir',
      },
    },
  },
  NetworkBanner: {
    surfsharkTitle: 'Protege tu privacidad en internet',
    surfsharkButton: 'Quiero la VPN',
    surfsharkDescription: '30 días de garantía de devolución',
  },
  PromoHistory: {
    kind: 'Promoción',
  },
  PromotionToken: {
    createdAt: 'recibida el &&',
    deletedAt: 'eliminada el &&',
    receivedFrom: 'recibida de &&',
    redeemedAt: 'usada el &&',
    promo: {
      auto_promo: 'Promo',
      cross_selling_promo_joiner: 'Black Friday',
      free_4_ever: 'Gratis para ti',
      negative_balance_alignment_2019: 'Nota de crédito',
      promo_black_friday: 'Promo',
      refund_token: 'Gastos de gestión',
      viral_loop: 'Invita a tus amigos',
      viral_loop_init: 'Invita a tus amigos',
      viral_loop_v2: 'Invita a tus amigos',
      viral_loop_welcome: 'Invita a tus amigos',
    },
    status: {
      active: 'Activa',
      all: 'Todas',
      invalid: 'No válida',
      paused: 'En pausa',
      pending: 'Pendiente',
      progress: 'En curso',
      redeem: 'Canjeada',
      refund_failed: 'Reembolso fallido',
      refund_pending: 'Reembolso pendiente',
      refunded: 'Reembolsada',
      used: 'Usada',
    },
  },
} satisfies typeof en;
