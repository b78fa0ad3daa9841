const texts = {
  requests: 'Solicitudes',
  notifications: 'Notificaciones',
  request: 'Solicitud',
  notification: 'Notificación',
};

export default texts;
