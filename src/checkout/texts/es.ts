import type en from './en';

export default {
  CreditCard: {
    buttonAdd: 'Guardar tarjeta',
    buttonUpdate: 'Cambiar tarjeta',
    buttonDelete: 'Eliminar',
    buttonCancelUpdate: 'Conservar la anterior',
    description: 'Escribe los datos de la nueva tarjeta. La anterior se queda hasta que guardemos la nueva.',
    tooltip: {
      empty: 'No tienes ninguna tarjeta guardada',
      notDetachable: 'Con esta tarjeta pagas un grupo: puedes cambiarla, pero no eliminarla',
    },
  },
  Success: {
    CreditCard: {
      remove: 'Hemos eliminado tu tarjeta',
    },
  },
  PostCheckout: {
    title: '¿De qué conoces al admin?',
    declareRelation: {
      connected: 'Confirma tu relación con el admin de este grupo',
      not_connected: 'Elige la relación que tienes con &&',
    },
    buttonContinue: 'Continuar',
    buttonSend: 'Enviar solicitud',
    datePeriod: '&& – &&',
    price: '$$ al mes',
    priceOnce: '$$ este mes',
    priceAnnual: '$$ al año',
    priceAnnualOnce: '$$ este año',
    priceExperience: '$$ en total',
    Renewal: {
      monthly: 'Una cuota nueva cada mes',
      annual: 'Una cuota nueva cada año',
    },
    tos: 'He leído las reglas para compartir este servicio y las respetaré',
    tosCustom: 'El proveedor de $$ permite compartirlo, y respetaré sus condiciones',
    rules: 'Leer las reglas',
  },
  PostCheckoutFooter: {
    details: 'Detalles',
  },
  PostCheckoutSafety: {
    title: 'Estás en buenas manos',
    management: {
      start: 'Pagos seguros: $$',
      end: {
        true: 'pagas en Mivelo, y los datos de tu tarjeta se quedan con el proveedor de pagos',
        false: 'no pagas nada hasta que el admin te acepte',
      },
    },
    assurance: {
      start: 'Garantía: $$',
      end: 'si el servicio no funciona, puedes pedir un reembolso',
    },
    effort: {
      start: 'Sin compromiso: $$',
      end: 'deja el grupo cuando quieras',
    },
  },
  PostCheckoutSuccess: {
    goToPayment: 'Ir al pago',
    FastCheckout: {
      Yes: {
        title: '¡Solicitud enviada!',
        description: 'No se ha cobrado nada. Esto es lo que viene ahora:',
        button: 'Volver al grupo',
      },
      No: {
        title: '¡Solicitud enviada!',
        description: 'Prepara tu tarjeta mientras el admin decide',
        button: 'Añadir tarjeta',
      },
    },
    listOne: 'El admin lee tu solicitud y responde',
    listTwo: 'Te avisamos enseguida',
    listThree: 'Pagas tu cuota y entras en &&',
    checkoutFinished:
      'Con la tarjeta guardada podrás pagar en cuanto te acepten, antes de que se ocupe el último puesto. Hasta entonces no se cobra nada.',
    tips: 'Conviene saber',
    tipOne: 'Un perfil completo se acepta antes.',
    tipTwo: 'Puedes retirar tu solicitud en cualquier momento antes de pagar.',
  },
  PostCreatedSuccess: {
    title: '¡Tu grupo ya está publicado!',
    description: 'Ahora eres admin de un grupo y puedes compartir tu cuenta && con otras personas',
    toApprove: {
      title: '¡Tu grupo está creado!',
      description: 'Nuestro equipo revisa antes &&. Los demás podrán unirse en cuanto esté aprobado.',
    },
    listOne: 'La gente encuentra tu grupo y pide unirse',
    listPrivate: 'Tú invitas a la gente, porque nadie más puede encontrar un grupo privado',
    listTwo: 'Recibes un aviso y eliges a quién aceptar',
    listThree: 'Pagan, y el dinero llega a tu Wallet',
    button: 'Ir al grupo',
  },
  PostPayment: {
    titleCard: 'Pago',
    titleNoCard: 'Añade tu tarjeta',
    payWith: 'Aceptamos',
    creditCardTitle: 'Datos de la tarjeta',
    typeTitle: 'Pagar con',
    typeCard: 'Mi tarjeta guardada',
    typeChange: 'Otra tarjeta',
    button: 'Confirmar',
    spinner: 'Tu pago está en camino…',
    buttonPay: 'Pagar &&',
    nextShares: 'Las cuotas siguientes se cobran automáticamente en tu tarjeta hasta que salgas del grupo',
    submitted: {
      title: 'Pago en curso',
      description:
        'Tu pago de este grupo se está procesando. No se te cobrará dos veces y no hace falta que esperes aquí.',
      button: 'Volver al grupo',
    },
    whenCharge: {
      card: {
        title: 'Ahora no pagas nada',
        description:
          'Cuando el admin acepte tu solicitud, vuelve al grupo y paga tu cuota. Hasta entonces no se cobra nada.',
      },
      noCard: {
        description:
          'Ahora solo guardamos tu tarjeta. Pagas tu cuota más tarde, cuando el admin acepte tu solicitud.',
      },
      invited: {
        description: 'Tienes una invitación: puedes pagar tu cuota justo después.',
      },
    },
    info: 'Te avisaremos en cuanto responda el admin.',
  },
  RemoveCardDialog: {
    title: '¿Eliminar tu tarjeta?',
    description: 'Eliminaremos la tarjeta %%. Tendrás que escribirla de nuevo antes de tu próximo pago.',
  },
  VerifyPhoneModal: {
    title: 'RECIBE AVISOS',
    descriptionPhone: 'Escribe tu número de teléfono para recibir tus avisos por SMS',
    cellphonePrefix: 'Prefijo',
    cellphonePrefixPlaceholder: 'p. ej. España (+34)',
    cellphone: 'Número de teléfono',
    cellphonePlaceholder: 'p. ej. 612345678',
    denyWhatsapp: 'No quiero recibir mensajes de WhatsApp sobre mis grupos en Mivelo',
    refundDescription:
      'Tu número de teléfono nos permite hablar contigo directamente si hay dudas sobre tu reembolso.',
    buttonPhone: 'Continuar',
    descriptionCode:
      'En breve recibirás un código en tu teléfono: escríbelo aquí para terminar la verificación',
    cellphoneCode: 'Código de confirmación',
    cellphoneCodePlaceholder: 'p. ej. 2938',
    buttonResendCode: 'Reintentar',
    buttonCode: 'Confirmar',
    emailNotVerifiedTitle: 'Correo sin verificar',
    emailNotVerifiedDescription:
      'Para recibir el SMS, primero verifica tu correo. Busca el mensaje que te enviamos o pide uno nuevo.',
    emailNotVerifiedResendButton: 'Reenviar correo',
    emailNotVerifiedVerifyButton: 'Reintentar',
  },
} satisfies typeof en;
