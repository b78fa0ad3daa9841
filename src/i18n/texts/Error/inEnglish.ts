/** What some languages leave in English. */
const texts = {
  BANK_ACCOUNT_ALREADY_SAVED: 'This bank account (IBAN) is already connected to another user.',
};

export default texts;
