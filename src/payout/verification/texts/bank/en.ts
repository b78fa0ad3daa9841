/**
 * Holds the English wording of the bank account form, its validation errors and a banner, and its
 * inferred type is the shape that the Spanish, Italian and Portuguese texts must match.
 */
const texts = {
  EditBankAccountPage: {
    title: 'Bank Account',
    Form: {
      accountHolder: 'Name of Account Holder',
      iban: 'Iban',
      sortCode: 'Sort Code',
      routingNumber: 'Routing Number',
      accountNumber: 'Account Number',
      button: 'Save',
    },
    actions: {
      saveBankAccount: { error: 'Error during the completion of the transaction' },
    },
  },
  EditBankAccountFormData: {
    errors: {
      notAccountHolder: 'Name of Account Holder not valid',
      notIban: 'IBAN not valid',
      notSortCode: 'Sort Code not valid',
      notRoutingNumber: 'Routing Number not valid',
      notAccountNumber: 'Account Number not valid',
    },
  },
  N26Banner: {
    text: "You don't have an IBAN or you want an alternative to credit cards?",
    findMore: 'Discover N26',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  // Merges into the shared interface, so a key renamed in the constant above changes this type
  // without an edit here.
  interface Texts {
    'payout/verification/bank': typeof texts;
  }
}
