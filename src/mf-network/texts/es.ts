import type en from './en';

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
} satisfies typeof en;
