const texts = {
  requests: 'Pedidos',
  notifications: 'Notificações',
};

export default texts;
