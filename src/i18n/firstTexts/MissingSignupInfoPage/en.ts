import LoginOrSignup from '../LoginOrSignup/en';

const texts = {
  ...LoginOrSignup.CompleteSignup,
  button: 'Continue',
  Tos: {
    first: 'I accept the',
    second: 'Terms of Use',
    third: 'and I have read the',
    fourth: 'Privacy Policy',
  },
  Errors: LoginOrSignup.Errors,
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    MissingSignupInfoPage: typeof texts;
  }
}
