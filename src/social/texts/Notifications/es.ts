const texts = {
  empty: 'No tienes notificaciones',
  readAll: 'Eliminar todas las notificaciones',
};

export default texts;
