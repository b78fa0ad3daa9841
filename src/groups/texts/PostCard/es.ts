const texts = {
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
      MISSING: 'Faltan los datos de acceso',
      UNKNOWN: 'Datos de acceso guardados',
      VALID: 'Datos de acceso confirmados',
      WRONG: 'Datos de acceso incorrectos',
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
    pendingRequests: 'Solicitudes pendientes',
    active: 'Activo',
    accepted: 'Solicitud aceptada',
    custom: 'Personalizado',
    ended: 'Terminado',
  },
  ratingTooltip: 'Lo contentos que están los participantes con este admin',
  createdAt: 'Creado el:',
  trust: 'Fiabilidad:',
  rating: 'Valoración:',
  ratingNotPresent: 'No disponible',
  freeSlots: 'puestos libres',
  postVisibilityTitle: 'Visibilidad:',
  postVisibilityPublic: 'Público',
  postVisibilityPrivate: 'Privado',
  activeUser: 'participante activo',
  activeUsers: 'participantes activos',
  manualRenew: 'Renovación manual',
  automaticRenew: 'Renovación automática',
  paymentSentDate: 'Último pago:',
};

export default texts;
