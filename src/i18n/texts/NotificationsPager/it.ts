const texts = {
  requests: 'Richieste',
  notifications: 'Notifiche',
};

export default texts;
