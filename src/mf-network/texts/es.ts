/*
 * Spanish texts for the carousels, the sharing cards and the panel about a group's admin. Some
 * entries are finished wording, while others hold a `{{count}}` placeholder or a list of number
 * ranges from which one label has to be picked.
 */
import type en from './en';

/**
 * In the `_interval` texts, round brackets hold a range and square brackets its label, with
 * semicolons between them. Ranges include both ends and must join without gaps or overlaps: a
 * response time of 30 gives "En 30 minutos", 31 gives "En 1 hora". For `admin-of`, only 1 is
 * singular, and from 11 the label drops the count for "Más de 10 grupos". `carousel-byFriends` and
 * `carousel-byServiceLikes` are also titles of the search page, through `useSearchTitle`, so
 * rewording them changes both uses.
 */
export default {
  'carousel-byCategories-streaming': 'Amantes de la tele',
  'carousel-byCategories-music': 'Amantes de la música',
  'carousel-byCategories-software': 'Amantes del software',
  'carousel-byCategories-gaming': 'Amantes de los juegos',
  'carousel-byCategories-reading': 'Amantes de la lectura',
  'carousel-byCategories-security': 'Amantes de la seguridad',
  'carousel-byCategories-privacy': 'Amantes de la privacidad',
  'carousel-byCategories-sport': 'Amantes del deporte',
  'carousel-byCategories-documentary': 'Amantes de los documentales',
  'carousel-byCategories-storage': 'Amantes de la nube',
  'carousel-byCategories-education': 'Amantes de aprender',
  'carousel-byCategories-photography': 'Amantes de la fotografía',
  'carousel-byCategories-others': 'Otros intereses',
  'carousel-byFriends': 'Sugerencias de tus amigos',
  'carousel-byServiceLikes': 'Con intereses parecidos',
  'carousel-can-like': 'Te podría interesar',
  'carousel-new-groups': 'Nuevos grupos',
  'carousel-see-all': 'Ver todo',
  'notifications-completed-group': 'El grupo está completo y ahora no puedes enviar solicitudes',
  ServiceName: {
    custom: 'Descubre más',
  },
  SharingCard: {
    'free-availability': 'PUESTOS LIBRES',
    frequency: 'AL MES',
    frequency_annual: 'AL AÑO',
    'frequency-one': 'ESTE MES',
    'frequency-one_annual': 'ESTE AÑO',
  },
  'carousel-back': 'Atrás',
  'carousel-forward': 'Adelante',
  PostCard: { Label: { full: 'Completo' } },
  AdminInfoPanel: {
    title: 'Nivel de fiabilidad',
    'trust-description': 'Indica cuánto puedes fiarte del admin. Cuanto más alto, mejor te irá compartiendo.',
    'admin-activity-title': 'Actividad del admin',
    'admin-activity-last-access-title': 'Último acceso:',
    'admin-activity-last-access-value': 'Sin datos',
    'admin-activity-last-access-value_interval':
      '(0-5)[En línea];(6-60)[Hace unos minutos];(61-1440)[Hoy];(1441-10080)[Hace unos días];(10081-43230)[Hace unas semanas];(43231-inf)[Hace unos meses]',
    'admin-activity-avg-response-time-title': 'Responde:',
    'admin-activity-avg-response-time-value': 'Sin datos',
    'admin-activity-avg-response-time-value_interval':
      '(0-1)[En unos minutos];(2-15)[En 15 minutos];(16-30)[En 30 minutos];(31-60)[En 1 hora];(61-360)[En unas horas];(361-1440)[En 1 día];(1441-10080)[En unos días];(10081-inf)[De vez en cuando]',
    'admin-activity-admin-of-title': 'Admin de:',
    'admin-activity-admin-of-value_interval':
      '(0-0)[{{count}} grupos];(1-1)[{{count}} grupo];(2-10)[{{count}} grupos];(11-inf)[Más de 10 grupos]',
    'more-info': 'Más información',
    'more-actions-sharing-group': 'Página del grupo',
  },
} satisfies typeof en;
