import type en from './en';

export default {
  Contacts: {
    friends_v2: 'Amigos <1>({{friends}})</1>',
    requests: 'Solicitudes ($$)',
    suggestions: 'Sugerencias para ti',
    seeAll: 'Ver todo',
    noIncoming: 'No hay solicitudes pendientes',
    onlySent: 'Enviadas por ti, a la espera de respuesta.',
    noSuggestions: 'Aún no hay sugerencias',
  },
  ContactsModule: {
    contacts: '%% amigos',
    contact: '%% amigo',
    received: 'Recibidas',
    sent: 'Enviadas',
    empty: {
      incoming: 'No hay solicitudes pendientes',
      invited: 'Ninguna de tus solicitudes espera respuesta',
      suggestions: 'Aún no hay sugerencias',
      contacts: 'Aún no tienes contactos',
      search: 'Ninguno de tus contactos se llama así',
    },
  },
  DeclineContactDialog: {
    title: '¿Seguro?',
    description: 'La solicitud o la persona desaparecerá de la lista.',
  },
} satisfies typeof en;
