const texts = {
  requests: 'Pedidos',
  notifications: 'Notificações',
  request: 'Pedido',
  notification: 'Notificação',
};

export default texts;
