/** What some languages leave in English. */
const texts = {
  BANK_ACCOUNT_ALREADY_SAVED: 'This bank account (IBAN) is already connected to another user.',
  Generic: {
    SomethingWrongNew: 'Oops something went wrong, please try later: {{error}}',
  },
};

export default texts;
