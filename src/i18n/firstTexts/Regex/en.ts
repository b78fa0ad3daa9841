const texts = {
  address: 'Must be a valid address',
  city: 'It must be a valid city name',
  default: 'Must respect the regex',
  email: 'It must be a valid email address',
  iban: 'It can only contain letters and numbers',
  name: 'It must not contain special characters',
  number: 'It must be a number',
  password: 'Password must contain at least a lowercase letter, an uppercase letter and a number',
  surname: 'It must not contain special characters',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    Regex: typeof texts;
  }
}
