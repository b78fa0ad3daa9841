import type en from './en';

export default {
  Notifications: {
    empty: 'Non hai notifiche',
    readAll: 'Elimina tutte le notifiche',
  },
  PushTutorial: {
    title: 'Non perderti i messaggi importanti!',
    description: 'Premi “Consenti” in alto a sinistra per ricevere i messaggi in tempo reale',
    onPhone: 'Premi “Consenti” per ricevere i messaggi in tempo reale',
    asks: 'vuole',
    question: 'Mostrare notifiche',
    allow: 'Consenti',
    block: 'Blocca',
  },
} satisfies typeof en;
