const texts = {
  title: 'Custom group',
  description:
    'The details of this post are entirely decided by the admin.\nIf you detect unusual or illicit behavior, report it to the support team',
  button: 'CONTINUE',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    CustomPostModal: typeof texts;
  }
}
