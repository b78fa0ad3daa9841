import type en from './en';

export default {
  OnBoardSavings: {
    discoverSaving: 'Descubre cuánto ahorras',
    savingTitle: 'Si compartes el coste de {{services}}, ahorrarás:',
    ofSaving: '¡de ahorro al año!',
  },
  OnBoardServices: {
    welcomeTitle: 'Te damos la bienvenida',
    title: 'Elige los servicios que ya usas o que te gustaría usar',
    skip: 'Omitir',
  },
  OnBoardSharing: {
    title: 'Empieza a compartir',
    joinGroup: 'Únete a un grupo',
    joinGroupDescription: 'Aprovecha las suscripciones que ofrece la comunidad y comparte su coste',
    join: 'Unirme ahora',
    shareSubscription: 'Comparte una suscripción',
    shareSubscriptionDescription: 'Crea tu propio grupo y comparte el coste del servicio con la comunidad',
    create: 'Crear mi grupo',
  },
} satisfies typeof en;
