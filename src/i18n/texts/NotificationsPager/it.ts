const texts = {
  requests: 'Richieste',
  notifications: 'Notifiche',
  request: 'Richiesta',
  notification: 'Notifica',
};

export default texts;
