const texts = {
  requests: 'Solicitudes',
  notifications: 'Notificaciones',
};

export default texts;
