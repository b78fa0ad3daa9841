const texts = {
  CityAutoCompleteField: {
    Errors: {
      state: "This city isn't in the state you chose",
    },
  },
  MissingSignupInfoPage: {
    title: 'Complete registration',
    button: 'Continue',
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
