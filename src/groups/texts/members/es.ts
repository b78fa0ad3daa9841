import type en from './en';

export default {
  DeletePostDialog: {
    empty: {
      title: 'Cerrar el grupo',
      description: '¿Seguro que quieres cerrar tu grupo?',
    },
    full: {
      title: 'Suspender el grupo',
      description:
        'Antes de continuar: los participantes deben poder usar el servicio hasta el &&\n\nDespués saldrán del grupo y este se cerrará solo\n\n&&\nSi tienen problemas con el servicio, tienen derecho a un reembolso',
      remember: '¡Recuerda!',
      lastShare: 'final de la última cuota que han pagado',
    },
  },
  EditPostModal: {
    title: 'Ajustes del grupo',
    cover: 'Cambiar la portada',
    availabilityTitle: 'Número máximo de participantes',
    availabilityPlaceholder: 'Elige un número',
    slotsKept: 'Quienes participan y quienes has aceptado conservan su puesto',
    visibilityTitle: 'Visibilidad del grupo',
    visibilityPublicTitle: 'Público',
    visibilityPrivateTitle: 'Privado',
    buttonConfirm: 'Confirmar',
    buttonDelete: 'Cerrar el grupo',
    migrate: 'Cambiar de plan',
  },
  KickDialog: {
    title: 'Quitar del grupo',
    description:
      'Si continúas, esta persona saldrá de tu grupo cuando caduque la última cuota que ha pagado &&',
    expired: {
      title: 'Quitar del grupo',
      description:
        'La última cuota de esta persona caducó el &&. Si continúas, saldrá de tu grupo enseguida.',
    },
  },
  MigrateNetflix: {
    title: 'Cambia de plan en Netflix',
    Details: {
      description:
        'Los grupos de Netflix cambian: pasa el tuyo a uno de los planes nuevos para que todo funcione mejor.',
      list: {
        title: 'Solo 3 pasos',
        description_1: 'Pulsa “Continuar”',
        description_2: 'Elige el plan que mejor te va',
        description_3: 'Elige a los participantes que quieres mantener en el grupo',
      },
    },
    SelectPlan: {
      title: 'Elige un plan',
      description: 'Elige el plan que mejor te va',
      maxUser: 'Puestos para participantes: {{totalSlots}}',
      maxUserForOne: '{{totalSlots}} puesto para participantes',
      month: 'mes',
      duration: { MONTHLY: 'Suscripción mensual', ANNUAL: 'Suscripción anual' },
    },
    Joiners: {
      description: 'Elige a los participantes',
      chosen: 'Puestos ocupados: {{members}}/{{totalSlots}}. Quien no elijas pierde su puesto en el grupo.',
      button: 'Cambiar de plan',
    },
    LeaveOut: {
      title: '¿Dejar a alguien fuera?',
      description: 'Quien no pasa al plan nuevo pierde su puesto en el grupo:\n&&',
    },
    Success: {
      title: '¡Tu grupo tiene un plan nuevo!',
      description:
        'Lo encuentras en “Creados” con los participantes que has elegido, el precio nuevo y la misma fecha de renovación.',
      button: 'Ir al grupo',
    },
  },
  PostMembers: {
    admin: 'Admin',
    expired: 'Cuota caducada el &&',
    expires: 'Caduca el &&',
    joinerSince: 'En el grupo desde el &&',
    rememberPayment: 'Pedir el pago',
    willExpire: 'Saldrá del grupo el &&',
    youWillExpire: 'Saldrás del grupo el &&',
  },
  PostMoreModal: {
    title: 'Más opciones',
    invite: 'Invitar al grupo',
    editRating: 'Cambiar tu valoración',
    askRefund: 'Pedir un reembolso',
    cancelRefund: 'Cancelar el reembolso',
    quit: 'Salir del grupo',
    cancel: 'Retirar la solicitud',
  },
  PostRequestsModal: {
    title: 'Tus solicitudes',
    description: 'Aquí ves quién quiere unirse a tu grupo',
  },
  RememberPaymentModal: {
    title: 'Pago solicitado',
    description:
      'Hemos enviado un correo para recordar el pago\n\nSi no llega en 48 horas, te aconsejamos quitar a esta persona del grupo con la X que hay junto a su nombre',
    button: 'Entendido',
  },
  SharePostModal: {
    title: 'Invita a alguien al grupo',
    inviteVia: 'Invita por',
    inviteFriends: 'Invita a tus amigos de Mivelo',
    findFriends: 'Encuentra a tus amigos',
    search: 'Busca por nombre',
  },
  SharePostsModal: {
    title: 'Encuentra más participantes',
    description: 'Comparte el enlace en Facebook o WhatsApp: así el grupo se llena mucho antes',
    quoteForOne:
      '¡Comparto && en Mivelo!\n\nÚnete a mi grupo y ten && por solo && al mes.\nMe queda && puesto libre. ¡No esperes más!',
    quote:
      '¡Comparto && en Mivelo!\n\nÚnete a mi grupo y ten && por solo && al mes.\nPuestos libres: &&. ¡No esperes más!',
    slots: 'Puestos libres: &&/&&',
    button: { later: 'Más tarde' },
  },
} satisfies typeof en;
