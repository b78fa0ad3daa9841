const texts = {
  empty: {
    title: 'Cerrar el grupo',
    description: '¿Seguro que quieres cerrar tu grupo?',
  },
  full: {
    title: 'Suspender el grupo',
    description:
      'Antes de continuar: los participantes deben poder usar el servicio hasta el &&\n\nDespués saldrán del grupo y este se cerrará solo\n\n&&\nSi tienen problemas con el servicio, tienen derecho a un reembolso',
    remember: '¡Recuerda!',
  },
};

export default texts;
