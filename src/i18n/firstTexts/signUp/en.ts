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
    address: 'Must be a valid address',
    city: 'It must be a valid city name',
    default: 'Must respect the regex',
    email: 'It must be a valid email address',
    iban: 'It can only contain letters and numbers',
    name: 'It must not contain special characters',
    number: 'It must be a number',
    password: 'Password must contain at least a lowercase letter, an uppercase letter and a number',
    surname: 'It must not contain special characters',
  },
  Validation: {
    between: 'The date must be between the && and the &&',
    bool: 'It must be marked',
    eq: 'It must be the same as the previous field',
    incl: 'It must be part of the suggestions you have been given',
    max: 'It can have at most $$ characters',
    maxNumber: 'Must be a value less than or equal to &&',
    min: 'It must have at least $$ characters',
    minNumber: 'Must be a value greater than or equal to &&',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'i18n/firstTexts/signUp': typeof texts;
  }
}
