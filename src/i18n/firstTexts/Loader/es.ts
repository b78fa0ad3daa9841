const texts = {
  compression: 'Preparando tu imagen',
  generic: 'Cargando',
  removeCard: 'Eliminando tu tarjeta de crédito',
  saveCard: 'Guardando tu tarjeta de crédito',
};

export default texts;
