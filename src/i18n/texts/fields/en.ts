const texts = {
  CardForm: {
    cardNumberTitle: 'Card number',
    expDateTitle: 'Expiry date',
    cvcTitle: 'Security code',
  },
  HistoryFilter: {
    from: 'Period from',
    to: 'Period to',
  },
  ForgotPasswordModal: {
    button: 'Send',
  },
  Form: {
    username: { title: 'Username' },
    password: { title: 'Password', placeholder: '••••••••' },
    street: { title: 'Street name' },
    cap: { title: 'Zip Code' },
    city: { title: 'City' },
    link: { title: 'Invitation Link' },
    serviceLink: { title: 'Service website', placeholder: 'www.example.com' },
    email: { title: 'Email', placeholder: 'name@example.com' },
    post: {
      title: { title: 'Name', placeholder: 'Group Name' },
      description: { title: 'Description', placeholder: 'Group Description' },
    },
    vaultlet: { empty: 'Missing data' },
  },
  GeoSuggestForm: {
    inputPlaceholder: 'Start typing an address',
  },
  ImagePicker: {
    title: 'Choose a picture',
    library: 'From your photos',
    camera: 'Take a photo',
    cancel: 'Cancel',
  },
  Regex: {
    address: 'Must be a valid address',
    city: 'It must be a valid city name',
    default: 'Must respect the regex',
    iban: 'It can only contain letters and numbers',
    name: 'It must not contain special characters',
    number: 'It must be a number',
    password: 'Password must contain at least a lowercase letter, an uppercase letter and a number',
    surname: 'It must not contain special characters',
  },
  UnsavedModal: {
    title: 'Leave without saving?',
    description: 'What you typed will be lost',
    button: "Don't save",
  },
  Validation: {
    between: 'The date must be between the && and the &&',
    bool: 'It must be marked',
    eq: 'It must be the same as the previous field',
    incl: 'It must be part of the suggestions you have been given',
    max: 'It can have at most $$ characters',
    maxNumber: 'Must be a value less than or equal to &&',
    min: 'It must have $$ or more characters',
    minNumber: 'Must be a value greater than or equal to &&',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'i18n/fields': typeof texts;
  }
}
