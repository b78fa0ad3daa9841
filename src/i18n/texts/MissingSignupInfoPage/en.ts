const texts = {
  title: 'Complete registration',
  dateOfBirth: 'Date of birth',
  countryResidence: 'Country',
  stateResidence: 'State',
  cityResidence: 'City',
  promoCode: 'Do you have a promo code?',
  informativeMessage: 'You decide whether we write to you. You can change your mind in your settings.',
  checkBox: "I'd like to get news and offers from Mivelo",
  button: 'Continue',
  isUnderAge: 'To create a Mivelo account you must be at least 18 years old.',
  day: 'Day',
  month: 'Month',
  orText: 'or',
  year: 'Year',
  countryTitle: 'Where do you live?',
  insertPromoCode: 'Promo code',
  question: 'Login',
  Tos: {
    first: 'I accept the',
    second: 'Terms of Use',
    third: 'and I have read the',
    fourth: 'Privacy Policy',
  },
  Errors: {
    Name: {
      is: "The name must only contain (a-zA-Z',.- ).",
      equalsSurname: 'The name cannot be equals to surname.',
      alpha: 'The name must only contain letters.',
      name_min_len: 'The name must be at least 2 characters long.',
    },
    Surname: {
      is: "The surname must only contain (a-zA-Z',.- ).",
      equalsName: 'The surname cannot be equals to name.',
      alpha: 'The surname must only contain letters.',
      surname_min_len: 'The surname must be at least 2 characters long.',
    },
    Email: {
      regexp: 'Enter a valid email address.',
    },
    Password: {
      min_len: 'At least 8 characters.',
      max_len: 'Max 40 characters.',
      number: 'At least one number.',
      symbol: 'At least one symbol.',
      lower: 'At least one lowercase letter.',
      upper: 'At least one uppercase letter.',
    },
    Country: {
      isEmpty: 'Select a valid Country.',
    },
    State: {
      isEmpty: 'Select a valid State.',
    },
    City: {
      isEmpty: 'Select a valid City.',
    },
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    MissingSignupInfoPage: typeof texts;
  }
}
