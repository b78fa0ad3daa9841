import type en from './en';

export default {
  Profile: {
    headerTrust: '$$ de fiabilidad',
    sendButton: 'Añadir a contactos',
    pendingButton: 'Solicitud enviada',
    currentRelationship: 'Tu relación con esta persona',
    wantsContact: '%% quiere ser tu contacto',
    refuse: 'Rechazar',
    headerInfo: 'Información verificada',
    headerEmail: 'Correo',
    headerPhone: 'Número de teléfono',
    headerLinked: 'Cuentas vinculadas',
    headerFacebook: 'Facebook',
    headerGoogle: 'Google',
    yes: 'Sí',
    no: 'No',
    postsShowAll: 'Ver todos los grupos',
    noPosts: 'Ningún grupo por ahora',
    gone: 'Esta persona ya no está en Mivelo',
  },
  UserPost: {
    header: 'Grupos de %%',
  },
} satisfies typeof en;
