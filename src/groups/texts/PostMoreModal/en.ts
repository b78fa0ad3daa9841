const texts = {
  title: 'More Actions',
  invite: 'Invite to join',
  editRating: 'Edit Rating',
  askRefund: 'Ask for refund',
  cancelRefund: 'Cancel refund',
  quit: 'Leave the group',
  cancel: 'Cancel your request',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PostMoreModal: typeof texts;
  }
}
