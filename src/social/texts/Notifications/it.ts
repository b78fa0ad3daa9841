const texts = {
  empty: 'Non hai notifiche',
  readAll: 'Elimina tutte le notifiche',
};

export default texts;
