const texts = {
  title: 'Do you like Mivelo?',
  body: 'Tell us with a few stars. It only takes a second.',
  submit: 'Send',
  later: 'Maybe later',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    AppReview: typeof texts;
  }
}
