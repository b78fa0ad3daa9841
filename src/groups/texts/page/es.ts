import type en from './en';

export default {
  CancelPostRequestDialog: {
    title: 'Retirar la solicitud',
    description: 'Si confirmas, retiras tu solicitud para unirte a este grupo',
  },
  ChatPostModal: {
    title: 'Acceso al chat',
    description:
      'Podrás escribir en el chat del grupo en cuanto acepten tu solicitud.\nPulsa “UNIRME AL GRUPO” para enviarla.',
    asked: 'Podrás escribir en el chat del grupo en cuanto acepten tu solicitud.',
    accepted: 'Podrás escribir en el chat del grupo en cuanto tu cuota esté pagada.',
    button: 'Entendido',
  },
  CustomPostModal: {
    title: 'Grupo personalizado',
    description:
      'El admin decide todos los detalles de este grupo.\nSi ves algo raro o ilícito, avisa a soporte',
    button: 'Continuar',
  },
  Error: {
    POST_NOT_FOUND: 'Este grupo ya no existe',
    RatingPopup: {
      empty: 'Primero elige las estrellas de cada pregunta',
      send: 'No hemos podido guardar tu valoración. Inténtalo de nuevo.',
    },
  },
  HeaderPost: {
    title: 'Admin',
    chat: 'Chat del grupo',
    settings: 'Ajustes del grupo',
    more: 'Más',
  },
  HowPostModal: {
    titleAdmin: '¿Y ahora qué?',
    titleJoiner: '¿Cómo funciona?',
    button: 'Entendido',
    one: {
      admin: {
        title: 'Recibe solicitudes',
        description: 'Te avisamos cada vez que alguien quiera unirse a tu grupo',
      },
      joiner: {
        title: 'Di qué relación tienes',
        description: 'Confirma qué relación tienes con quien paga la suscripción',
      },
    },
    two: {
      admin: {
        title: 'Comparte y ahorra',
        description: 'Da la bienvenida a los nuevos participantes y explícales cómo usar el servicio',
      },
      joiner: {
        title: 'Envía la solicitud',
        description: 'Pide unirte al grupo y añade un método de pago',
      },
    },
    three: {
      admin: {
        title: 'Responde a tiempo',
        description: 'Cuando aceptas una solicitud, esa persona puede pagar su cuota y entrar en el grupo',
      },
      joiner: {
        title: 'Chat privado',
        description:
          'Cuando el admin te acepte y hayas pagado tu cuota, entras en el grupo y puedes escribir a los demás',
      },
    },
  },
  InvitedUserLanding: {
    title: '{{fullname}} te ha invitado a su grupo',
    shareMonthly: 'Comparte el costo de',
    monthly: 'Al Mes',
    freeSlot: 'Puestos Libres',
    outOfFive: '<h1>{{free}}</h1> de {{total}}',
    vaultlet: 'Vaultlet',
    accessInformation: 'Informaciones de acceso guardadas',
    members: 'Participantes: {{count}}',
    signUp: 'Regístrate y entra en el grupo',
    full: 'En este grupo ya no quedan puestos libres',
    signUpOnly: 'Registrarse',
    findAnother: 'Regístrate y busca otro',
    howItWorks: 'Descubre cómo funciona',
    invalidLink: 'El enlace de invitación no es válido',
  },
  Post: {
    infoBox: {
      attention: '¡Atención!',
      body: 'Mivelo cierra en tu país. Dentro de poco no habrá pagos, y tus grupos se cierran 25 días después de su último pago.',
      link: 'Lee qué pasa ahora',
    },
    friendTitle: 'Amigos',
    familyTitle: 'Familia',
    rommateTitle: 'Mismo núcleo doméstico',
    teammateTitle: 'Compañeros de trabajo',
    groupMembers: 'Participantes del grupo',
    headerSpots: 'Puestos libres',
    headerSpotsAdmin: 'Participantes',
    aboutGroups: 'Preguntas sobre los grupos',
    helpHowAdmin: '¿Y ahora qué?',
    helpHowJoiner: '¿Y ahora qué?',
    buttonCancelSuspension: 'Reactivar el grupo',
    buttonConfirm: 'Confirmar el pago',
    buttonInReview: 'Verificando el grupo',
    buttonJoin: 'Unirme al grupo',
    buttonJoined: 'Abrir el chat',
    buttonKicked: 'Fuera del grupo',
    buttonOwned: 'Compartir el grupo',
    buttonPay: 'Ir al pago',
    buttonPayFull: 'Grupo completo',
    buttonPaySummary: 'Pagar tu cuota',
    buttonPending: 'Solicitud enviada',
    buttonRenew: 'Renovar tu cuota',
    buttonSubmitted: 'Pago en curso',
    buttonSuspended: 'Suspendido',
    buttonUnsubscribable: 'Sin nuevas entradas',
    buttonVaultlet: 'Ver los datos de acceso',
  },
  PostAcceptedCompleteModal: {
    title: 'Ya no quedan puestos libres',
    description: {
      body: 'Lo sentimos, el grupo está completo.\nEl admin aceptó tu solicitud, pero otra persona pagó antes que tú y ocupó el último puesto.\n\n\n&&\n\n1. Busca otro grupo y envía tu solicitud\n\n2. Cuando la acepten, paga enseguida para no perder tu puesto',
      footer: '¿Qué puedes hacer ahora?',
    },
    button: 'Buscar otro grupo',
  },
  PostAdminPanel: {
    info: 'Sobre el admin',
    activity: 'Actividad del admin',
    admin: 'Admin: &&',
    badge: 'Admin',
    badgeBoyDescription: '¡Ya hay && personas que comparten && en Mivelo!',
    email: 'Correo verificado',
    cellphone: 'Teléfono verificado',
    document: 'Documento verificado',
    cellphoneMissing: 'Teléfono sin verificar',
    documentMissing: 'Documento sin verificar',
    trustTooltipTitle: 'Fiabilidad',
    trustTooltipDescription:
      'El nivel de fiabilidad indica cuánto puedes confiar en el admin de este grupo.\n\nSube cuando una persona verifica sus datos y se porta bien en Mivelo.',
    editRating: 'Cambiar tu valoración',
    postCreated: {
      key: 'Grupos activos:',
      single: '&& grupo',
      multiple: '&& grupos',
    },
    postCreatedFirstPerson: {
      single: '&& grupo',
      multiple: '&& grupos',
    },
    lastSession: {
      key: 'Último acceso:',
      online: 'En línea',
      minutesAgo: 'Hace unos minutos',
      today: 'Hoy',
      lastDays: 'Hace unos días',
      last30Days: 'Hace unas semanas',
      offline: 'Hace unos meses',
    },
    chatResponseTime: {
      key: 'Responde:',
      noValue: 'Sin datos',
      minute: 'En menos de 1 minuto',
      '15minutes': 'En 15 minutos',
      '30minutes': 'En 30 minutos',
      hour: 'En 1 hora',
      '6Hours': 'En unas horas',
      day: 'En 1 día',
      '7day': 'En unos días',
      sleep: 'En más de 7 días',
    },
  },
  PostEditCover: {
    title: 'Elige la portada',
    description: 'Elige una imagen que represente el servicio que compartes',
    upload: 'Subir imagen',
    confirm: 'Confirmar',
    cancel: 'Cancelar',
    cover: 'Portada {{number}}',
  },
  PostEditTitle: {
    title: 'Cambia el nombre del grupo',
    description:
      'Los grupos familiares ya pueden tener un nombre propio, para que los participantes vean qué servicio se comparte.',
    placeholder: 'Nombre del grupo',
    save: 'Guardar',
    skip: 'Ahora no',
  },
  PostHeader: {
    annual: 'Al año',
    monthly: 'Al mes',
    nextPayment: 'Próximo pago',
    created: 'Grupo creado el',
    badgeShield: {
      inside: 'Pago protegido: si el servicio no funciona, pide que te devuelvan el dinero',
      visitor: 'Solo pagas cuando el admin acepta tu solicitud, y el pago está protegido',
      calendar: 'Tendrás acceso al producto o servicio:\n&&',
    },
  },
  PostOldJoinerModal: {
    title: '¡Qué bien verte de nuevo!',
    description: {
      body: 'Ya has participado en este grupo.\n\n&&',
      footer: 'Para volver, envía una nueva solicitud al admin. Solo pagas cuando la acepte.',
    },
    button: 'Volver a unirme',
  },
  PostRequestsBanner: {
    title: 'Tienes solicitudes pendientes',
    button: 'Ver todas',
  },
  QuitPostDialog: {
    title: '¿Quieres salir del grupo?',
    description:
      'Podrás usar el servicio hasta el &&. Después saldrás del grupo y no pagarás ninguna cuota más\n\nSi te corresponde un reembolso, pídelo a más tardar el && con “Pedir el reembolso”, junto al pago en tu Wallet',
    late: {
      title: '¿Quieres salir del grupo?',
      description:
        'Podrás usar el servicio hasta el &&. Después saldrás del grupo y no pagarás ninguna cuota más',
    },
    expired: {
      title: '¿Quieres salir del grupo?',
      description:
        'Tu última cuota caducó el &&. Si confirmas, sales del grupo enseguida y no pagarás ninguna cuota más.',
    },
  },
  RatingBanner: {
    ratingTitle: '¿Qué tal te va en este grupo?',
    ratingBannerButton: 'Valorar',
  },
  RatingPopup: {
    leaveReview: 'Deja tu valoración',
    editRatingHeader: 'Tu valoración',
    overallRating: 'Valoración general',
    speedRating: '¿El admin responde rápido?',
    kindnessRating: '¿El admin es amable?',
    communicationRating: '¿El grupo está bien llevado?',
    editRatingButton: 'Actualizar',
    sendRating: 'Enviar',
  },
  RelationshipModal: {
    title: 'Relación',
    description: 'Elige la relación que tienes con esta persona',
    button: 'Enviar',
  },
  Success: {
    thankyouMessage: '¡Gracias por tu respuesta!',
  },
} satisfies typeof en;
