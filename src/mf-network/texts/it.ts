import type en from './en';

export default {
  'notifications-completed-group': 'Il gruppo è al completo e ora non puoi inviare richieste',
  SharingCard: {
    'free-availability': 'POSTI LIBERI',
    frequency: 'AL MESE',
    frequency_annual: 'ALL’ANNO',
    'frequency-one': 'QUESTO MESE',
    'frequency-one_annual': 'QUEST’ANNO',
  },
} satisfies typeof en;
