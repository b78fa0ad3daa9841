const texts = {
  title: 'Reset Password',
  description: "Enter your email and we'll send you a link to choose a new password",
  placeholder: 'Email',
  buttonBack: 'back to login page',
  buttonContinue: 'send the reset email',
  Errors: {
    email_not_valid: 'provide a valid email address.',
  },
  Success: {
    first: 'We have sent an email to',
    second: 'to reset your password.',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    NewForgotPasswordModal: typeof texts;
  }
}
