const texts = {
  admin: 'Admin',
  expired: 'Quota scaduta il &&',
  expires: 'Scade il &&',
  joinerSince: 'Nel gruppo dal &&',
  rememberPayment: 'Sollecita',
  willExpire: 'Uscirà dal gruppo il &&',
  youWillExpire: 'Uscirai dal gruppo il &&',
};

export default texts;
