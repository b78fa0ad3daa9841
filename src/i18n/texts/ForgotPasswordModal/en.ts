const texts = {
  button: 'Send',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    ForgotPasswordModal: typeof texts;
  }
}
