const texts = {
  admin: 'Admin',
  expired: 'Share expired on &&',
  expires: 'Expires on &&',
  joinerSince: 'Member since &&',
  rememberPayment: 'Request payment',
  willExpire: 'Will be removed on &&',
  youWillExpire: 'You will be removed on &&',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PostMembers: typeof texts;
  }
}
