const texts = {
  buttonAdd: 'Guardar tarjeta',
  buttonUpdate: 'Cambiar tarjeta',
  buttonDelete: 'Eliminar',
  buttonCancelUpdate: 'Conservar la anterior',
  description: 'Escribe los datos de la nueva tarjeta. La anterior se queda hasta que guardemos la nueva.',
  tooltip: {
    empty: 'No tienes ninguna tarjeta guardada',
    notDetachable: 'Con esta tarjeta pagas un grupo: puedes cambiarla, pero no eliminarla',
  },
};

export default texts;
