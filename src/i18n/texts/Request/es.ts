const texts = {
  accept: 'Aceptar',
  refuse: 'Rechazar',
  dismiss: 'Eliminar notificación',
};

export default texts;
