import type en from './en';

export default {
  ContactSearchField: {
    find: 'Buscar',
  },
  PostAdminPanel: {
    trust: 'Fiabilidad:',
  },
  Profile: {
    headerTrustV2: '{{trust}}% de fiabilidad',
  },
  Request: {
    accept: 'Aceptar',
    refuse: 'Rechazar',
    dismiss: 'Eliminar notificación',
  },
  RequestAcceptedModal: {
    title: 'Solicitud aceptada',
    description:
      'Verás a otra persona en tu grupo en cuanto pague su cuota.\n\nEl chat es el lugar para saludar y explicar cómo funciona el servicio.',
    button: 'Ir al chat',
  },
  Requests: {
    empty: 'No tienes solicitudes',
  },
  ShareSocial: {
    postV2: 'Únete a mi grupo y compartimos el precio de {{title}}',
    network: 'Compartir en {{network}}',
    copy: 'Copiar el enlace',
    more: 'Otras formas de compartir',
  },
  UserAvatarStrip: {
    seeAll: 'Ver todo',
  },
  UserRow: {
    profile: 'Perfil de {{name}}',
    accept: 'Aceptar a {{name}}',
    contact: 'Escribir a {{name}}',
    add: 'Añadir a {{name}}',
    choose: 'Elegir a {{name}}',
    invite: 'Invitar a {{name}}',
    invited: 'Invitación enviada a {{name}}',
    remove: 'Quitar a {{name}}',
  },
  UserVerifiedBadge: {
    verified: 'Esta persona ha verificado un documento de identidad',
    verifiedCurrentUser: 'Has verificado tu documento de identidad',
  },
} satisfies typeof en;
