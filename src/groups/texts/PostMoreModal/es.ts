const texts = {
  title: 'Más opciones',
  invite: 'Invitar al grupo',
  editRating: 'Cambiar tu valoración',
  askRefund: 'Pedir un reembolso',
  cancelRefund: 'Cancelar el reembolso',
  quit: 'Salir del grupo',
  cancel: 'Retirar la solicitud',
};

export default texts;
