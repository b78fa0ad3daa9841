const texts = {
  title: 'Empieza a compartir',
  joinGroup: 'Únete a un grupo',
  joinGroupDescription: 'Aprovecha las suscripciones que ofrece la comunidad y comparte su coste',
  join: 'Unirme ahora',
  shareSubscription: 'Comparte una suscripción',
  shareSubscriptionDescription: 'Crea tu propio grupo y comparte el coste del servicio con la comunidad',
  create: 'Crear mi grupo',
};

export default texts;
