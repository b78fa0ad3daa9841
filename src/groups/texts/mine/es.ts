import type en from './en';

export default {
  PostCard: {
    UserVerifiedBadge: {
      verified: 'Esta persona ha verificado un documento de identidad',
      verifiedCurrentUser: 'Has verificado tu documento de identidad',
    },
    PostPrice: {
      monthly: {
        priceWithPromo: 'este mes',
        priceWithoutPromo: 'al mes',
      },
      annual: {
        priceWithPromo: 'este año',
        priceWithoutPromo: 'al año',
      },
    },
    Vaultlet: {
      default: {
        MISSING: 'Acceso sin guardar',
        UNKNOWN: 'Acceso guardado',
        VALID: 'Acceso confirmado',
        WRONG: 'Acceso incorrecto',
      },
      spotify: {
        MISSING: 'Dirección sin guardar',
        UNKNOWN: 'Dirección guardada',
        VALID: 'Dirección confirmada',
        WRONG: 'Dirección incorrecta',
      },
    },
    Label: {
      pendingPayment: 'Pago pendiente',
      suspended: 'Suspendido',
      full: 'Completo',
      pending: 'Pendiente',
      pendingRequests: 'Nuevas solicitudes',
      accepted: 'Solicitud aceptada',
      custom: 'Personalizado',
      ended: 'Terminado',
    },
    ratingTooltip: 'Lo contentos que están los participantes con este admin',
    createdAt: 'Creado el:',
    trust: 'Fiabilidad:',
    rating: 'Valoración:',
    ratingNotPresent: 'No disponible',
    freeSlot: 'puesto libre',
    freeSlots: 'puestos libres',
    postVisibilityTitle: 'Visibilidad:',
    postVisibilityPublic: 'Público',
    postVisibilityPrivate: 'Privado',
    activeUser: 'participante',
    activeUsers: 'participantes',
    manualRenew: 'Renovación manual',
    automaticRenew: 'Renovación automática',
    leaving: 'Saldrás el:',
    paymentSentDate: 'Último pago:',
  },
  SharingCreated: {
    empty: 'No has creado ningún grupo',
  },
  SharingJoined: {
    empty: 'Todavía no participas en ningún grupo',
  },
  SharingPending: {
    empty: 'No has enviado ninguna solicitud',
  },
  Sharings: {
    pending: 'Pendientes',
    joined: 'Participo',
    created: 'Creados',
    experiences: 'Experiencias',
  },
} satisfies typeof en;
