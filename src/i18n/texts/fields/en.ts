const texts = {
  CardForm: {
    cardNumberTitle: 'Card number',
    expDateTitle: 'Expiry date',
    cvcTitle: 'Security code',
  },
  HistoryFilter: {
    from: 'From',
    to: 'To',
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
  UnsavedModal: {
    title: 'Leave without saving?',
    description: 'What you typed will be lost',
    button: "Don't save",
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'i18n/fields': typeof texts;
  }
}
