const texts = {
  back: 'Go back',
  button: 'REQUEST INSTRUCTIONS',
  description: 'Enter your email to receive instructions on how to reset your password',
  emailPlaceholder: 'e.g. alex@example.com',
  title: 'Forgot password?',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    ForgotPassword: typeof texts;
  }
}
