const texts = {
  title0: 'You are in!',
  description0: 'Your share is paid. Say hello to the admin in the group chat.',
  title1: 'Get access',
  description1: 'The admin shares the access with you, in the group or in the chat.',
  title2: 'Something not working?',
  description2: "Write to the admin first. If that doesn't help, you can ask for a refund.",
  button: 'Next',
  buttonEnd: 'Done',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    QuotaSentModal: typeof texts;
  }
}
