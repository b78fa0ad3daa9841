/**
 * Holds the English wording for the verification page and its summaries of personal data, bank
 * account and documents. The inferred type of the constant is the contract for the translations,
 * so a key added here makes each of them fail to compile until it has the key too. Single words
 * stay free, since the literals widen to string.
 */
const texts = {
  DetailsPage: {
    title: 'Verify account',
    button: 'Continue',
  },
  Payout: {
    overrides: {
      DetailsPage: { button: 'CONTINUE AND WITHDRAW' },
    },
  },
  FinancialDetails: {
    HelperText: {
      UNVERIFIED: 'Complete the steps mentioned below to verify your account.',
      PENDING:
        'Your data is being verified. This phase could take from a few minutes to a few hours, you can still continue browsing the site.',
      VERIFIED: 'Your information is successfully verified',
    },
  },
  PersonalDetailsSummary: {
    title: 'Personal information',
    buttonEdit: 'Modify personal information',
    SummaryItem: {
      firstName: 'Name',
      lastName: 'Surname',
      ssn: 'Social Security Number (SSN)',
      ssnProvided: 'Provided',
      birthday: 'Date of birth',
      address: 'Address of Residence',
      infoRequired: 'Information Required',
      infoMissing: 'Missing information',
    },
  },
  BankAccountSummary: {
    title: 'Bank Account',
    buttonEdit: 'Modify',
    buttonAdd: 'Add bank account',
  },
  BankAccountSummaryItem: {
    title: 'IBAN',
    info: 'Change IBAN',
  },
  DocumentSummaryItem: {
    title: 'Identity Card',
    titleAdditional: 'Additional document',
    HelperText: {
      UNVERIFIED: 'Upload a document',
      PENDING: 'Document uploaded',
      VERIFIED: 'Document successfully verified',
    },
    uploadButton: 'Upload',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  // The key is the name under which these texts are typed, and it must differ from the other text
  // groups' keys.
  interface Texts {
    'payout/verification/details': typeof texts;
  }
}
