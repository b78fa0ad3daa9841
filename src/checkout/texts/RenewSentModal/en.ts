const texts = {
  title: 'Share renewed!',
  description: 'You have successfully renewed your participation for &&, owned by &&',
  button: 'Got it',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    RenewSentModal: typeof texts;
  }
}
