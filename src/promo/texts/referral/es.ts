import type en from './en';

export default {
  Referral: {
    title: 'Corre la voz y gana hasta <1>{{amount}}</1>',
    description:
      'Recibes <1>{{amount}}</1> por cada persona que se registra con tu código y se une a un grupo.',
    code: 'Tu código',
    invite: 'Invitar',
    steps: 'Son solo 3 pasos',
    Share: {
      quote:
        '¡Hola! ¿Sabes que ahorro más del 80 % en Netflix, Disney+ y Now TV solo con compartirlos en Mivelo?\n\nRegístrate en Mivelo con el código {{code}} y tendrás un descuento de {{amount}}',
    },
    Tutorial: {
      0: 'Envía el código a tus amigos',
      50: 'Reciben {{price}} para gastar en Mivelo',
      100: 'Recibes {{price}} por cada persona que usa tu código y se une a un grupo',
    },
  },
  ReferralShareModal: {
    title: 'Comparte tu código',
    description: 'Pulsa uno de los botones para copiar',
    options: {
      link: {
        title: 'Invita a amigos con un enlace',
        description: 'Listo para tus redes sociales.',
      },
      code: {
        title: 'Invita a amigos con un código',
        description: 'En texto, más fácil de pasar.',
      },
    },
    termsOfUse: 'Al participar aceptas los <1>términos y condiciones</1> de esta promoción.',
  },
  ReferralInvitations: {
    invite: 'Personas invitadas <1>({{invites}})</1>',
    emptyText: 'Aquí verás a quienes has invitado',
  },
  ReferralEarnings: {
    earned: 'Ganado',
    pending: 'Ganancias futuras',
    help: {
      title: '¿Qué es esto?',
      what: 'Las ganancias futuras son el saldo que desbloqueas cada vez que alguien se registra con tu código y se une a un grupo.',
      when: 'Son tuyas cuando esa persona lleva más de 25 días en el grupo sin pedir un reembolso.',
      more: 'Encontrarás más en los <1>términos y condiciones</1> de la promoción.',
    },
  },
  ReferralLeaderboard: {
    title: 'Clasificación',
    YEARLY: 'Anual',
    MONTHLY: 'Mensual',
    WEEKLY: 'Semanal',
    empty: 'Nadie ha ganado nada todavía. ¡Empieza tú!',
  },
  ReferralActivated: {
    EARNED: 'te ha hecho ganar {{amount}}',
    REDEEMABLE: 'te hará ganar {{amount}} en {{days}} días',
    tomorrow: 'te hará ganar {{amount}} en 1 día',
    today: 'te hará ganar {{amount}} hoy',
    PENDING: 'se ha registrado, pero aún no se ha unido a ningún grupo',
    REFUNDED: 'se unió a un grupo, pero luego salió',
    find: 'Buscar',
    nobody: 'Nadie se ha registrado todavía con tu código',
    notFound: 'Nadie con ese nombre se ha registrado con tu código',
  },
  ReferralWelcomeModal: {
    title: '¡Corre la voz y gana dinero!',
    description: 'Gana {{amount}} por cada amigo que se registra con tu código y empieza a compartir',
    button: 'Invitar',
    leaderboard: {
      title:
        'Corre la voz y gana {{amount}} en dinero que puedes retirar por cada amigo que empieza a compartir',
      description: '¡{{leader}} está en el primer puesto! Ya ha ganado {{amount}}.',
    },
  },
  ReferralJoinerWelcomeModal: {
    title0: '¡Felicidades!',
    title1: 'Has ganado un cupón de',
    description:
      'No te olvides de dar las gracias a <strong>{{fullName}}</strong> por invitarte. El cupón se aplicará automáticamente a tu primer pago.',
    button: 'Continuar',
  },
} satisfies typeof en;
