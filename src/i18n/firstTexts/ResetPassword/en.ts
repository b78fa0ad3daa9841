const texts = {
  buttonResend: 'Send the email again',
  buttonReset: 'Save',
  confirmPassword: 'Confirm password',
  confirmPasswordPlaceholder: 'Type your new password again',
  description: 'Enter your new password and make sure to store it in a secure place',
  login: 'Or Log in',
  password: 'New password',
  passwordPlaceholder: 'At least 8 characters',
  title: 'Reset your password',
  email: 'Current email address',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    ResetPassword: typeof texts;
  }
}
