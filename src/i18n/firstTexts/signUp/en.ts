import logIn from '../logIn/en';

const { LoginOrSignup } = logIn;

const texts = {
  CityAutoCompleteField: {
    Errors: {
      state: "This city isn't in the state you chose",
    },
  },
  MissingSignupInfoPage: {
    ...LoginOrSignup.CompleteSignup,
    button: 'Continue',
    Tos: {
      first: 'I accept the',
      second: 'Terms of Use',
      third: 'and I have read the',
      fourth: 'Privacy Policy',
    },
    Errors: LoginOrSignup.Errors,
  },
  Regex: {
    email: 'It must be a valid email address',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'i18n/firstTexts/signUp': typeof texts;
  }
}
