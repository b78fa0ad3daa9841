const texts = {
  title: 'Request a refund',
  description: 'Tell us what went wrong. The admin of the group reads it too.',
  message: 'Reason',
  messagePlaceholder: 'Why do you want your share back?',
  max: 'You have %% characters available',
  button: 'Send',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    RefundModal: typeof texts;
  }
}
