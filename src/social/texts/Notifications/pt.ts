const texts = {
  empty: 'Não tens notificações',
  readAll: 'Eliminar todas as notificações',
};

export default texts;
