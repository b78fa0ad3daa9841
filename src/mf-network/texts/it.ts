import type en from './en';

export default {
  'carousel-byCategories-streaming': 'Per chi ama la TV',
  'carousel-byCategories-music': 'Per chi ama la musica',
  'carousel-byCategories-software': 'Per chi ama il software',
  'carousel-byCategories-gaming': 'Per chi ama i videogiochi',
  'carousel-byCategories-reading': 'Per chi ama leggere',
  'carousel-byCategories-security': 'Per chi ama la sicurezza',
  'carousel-byCategories-privacy': 'Per chi ama la privacy',
  'carousel-byCategories-sport': 'Per chi ama lo sport',
  'carousel-byCategories-documentary': 'Per chi ama i documentari',
  'carousel-byCategories-storage': 'Per chi ama il cloud',
  'carousel-byCategories-education': 'Per chi ama imparare',
  'carousel-byCategories-photography': 'Per chi ama la fotografia',
  'carousel-byCategories-others': 'Altri interessi',
  'carousel-byFriends': 'I suggerimenti dei tuoi amici',
  'carousel-byServiceLikes': 'Con interessi simili',
  'carousel-can-like': 'Potrebbe interessarti',
  'carousel-new-groups': 'Nuovi gruppi',
  'carousel-see-all': 'Vedi tutti',
  'notifications-completed-group': 'Il gruppo è al completo e ora non puoi inviare richieste',
  ServiceName: {
    custom: 'Scopri di più',
  },
  SharingCard: {
    'free-availability': 'POSTI LIBERI',
    frequency: 'AL MESE',
    frequency_annual: 'ALL’ANNO',
    'frequency-one': 'QUESTO MESE',
    'frequency-one_annual': 'QUEST’ANNO',
  },
} satisfies typeof en;
