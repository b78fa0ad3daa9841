const texts = {
  accept: 'Aceitar',
  refuse: 'Recusar',
  dismiss: 'Eliminar notificação',
};

export default texts;
