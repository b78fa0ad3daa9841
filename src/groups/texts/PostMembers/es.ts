const texts = {
  admin: 'Admin',
  expired: 'Cuota caducada el &&',
  expires: 'Caduca el &&',
  joinerSince: 'En el grupo desde el &&',
  rememberPayment: 'Pedir el pago',
  willExpire: 'Saldrá del grupo el &&',
  youWillExpire: 'Saldrás del grupo el &&',
};

export default texts;
