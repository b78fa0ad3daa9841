/*
 * Italian texts for the carousels, the sharing cards and the panel about a group's admin. Most are
 * shown as they stand, but the `_interval` entries pack several labels into one string, each with
 * the range of numbers it applies to.
 */
import type en from './en';

/**
 * The range limits belong to the format, so only the labels in square brackets are wording. Each
 * range starts one above the end of the previous one, and the last is open with `inf`: a last
 * access value of 60 gives "Pochi minuti fa", 61 gives "Oggi". A gap would leave numbers without a
 * label. For `admin-of`, 0 takes the plural "gruppi" and 1 the singular "gruppo". `useSearchTitle`
 * also uses `carousel-byFriends` and `carousel-byServiceLikes`, so they must make sense as page
 * titles too.
 */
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
  'carousel-back': 'Indietro',
  'carousel-forward': 'Avanti',
  PostCard: { Label: { full: 'Al completo' } },
  AdminInfoPanel: {
    title: 'Livello di affidabilità',
    'trust-description': 'Indica quanto puoi fidarti dell’admin. Più è alto, meglio andrà la condivisione.',
    'admin-activity-title': 'Attività dell’admin',
    'admin-activity-last-access-title': 'Ultimo accesso:',
    'admin-activity-last-access-value': 'Nessun dato',
    'admin-activity-last-access-value_interval':
      '(0-5)[Online];(6-60)[Pochi minuti fa];(61-1440)[Oggi];(1441-10080)[Qualche giorno fa];(10081-43230)[Qualche settimana fa];(43231-inf)[Qualche mese fa]',
    'admin-activity-avg-response-time-title': 'Risponde:',
    'admin-activity-avg-response-time-value': 'Nessun dato',
    'admin-activity-avg-response-time-value_interval':
      '(0-1)[Entro pochi minuti];(2-15)[Entro 15 minuti];(16-30)[Entro 30 minuti];(31-60)[Entro 1 ora];(61-360)[Entro qualche ora];(361-1440)[Entro 1 giorno];(1441-10080)[Entro qualche giorno];(10081-inf)[Di tanto in tanto]',
    'admin-activity-admin-of-title': 'Admin di:',
    'admin-activity-admin-of-value_interval':
      '(0-0)[{{count}} gruppi];(1-1)[{{count}} gruppo];(2-10)[{{count}} gruppi];(11-inf)[Più di 10 gruppi]',
    'more-info': 'Altre informazioni',
    'more-actions-sharing-group': 'Pagina del gruppo',
  },
} satisfies typeof en;
