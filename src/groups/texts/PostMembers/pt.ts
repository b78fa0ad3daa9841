const texts = {
  admin: 'Admin',
  expired: 'Quota expirada a &&',
  expires: 'Expira a &&',
  joinerSince: 'No grupo desde &&',
  rememberPayment: 'Pedir pagamento',
  willExpire: 'Sai do grupo a &&',
  youWillExpire: 'Sais do grupo a &&',
};

export default texts;
