/**
 * Holds the English wording for the personal data form: labels, results of saving and one group of
 * errors per field. Saving has two unsuccessful texts: error asks the user to fill in the fields,
 * failure says that the save itself didn't work. In the errors, isEmpty of the two names speaks of
 * a minimum of 2 characters, so it also has to fit a one-letter name.
 */
const texts = {
  EditFinancialDetailsPage: {
    title: 'Personal Information',
    info: 'Provide the requested information, to verify your account',
    labels: {
      firstName: 'Name',
      lastName: 'Surname',
      birthday: 'Date of Birth',
      addressOfResidence: 'Address of Residence',
      address: 'Address',
      city: 'City',
      postalCode: 'Postal code',
      ssn: 'SSN code',
      saveButton: 'Save',
    },
    actions: {
      saveFinancialDetails: {
        success: 'Personal information saved correctly!',
        error: 'Fill in all the fields of the form.',
        failure: "We couldn't save your information. Please try again.",
      },
    },
  },
  EditFinancialDetailsData: {
    errors: {
      firstName: {
        equalsLastName: 'Name and Surname cannot be the same.',
        invalidName: 'Name not valid.',
        isEmpty: 'The name has to be at least 2 characters long.',
      },
      lastName: {
        equalsFirstname: 'Surname and name cannot be the same',
        invalidName: 'Surname not valid.',
        isEmpty: 'The surname has to be at least 2 characters long.',
      },
      birthday: { invalidDate: 'Date of birth not valid.' },
      address: { isEmpty: 'Enter an address.' },
      city: { isEmpty: 'Enter a city.' },
      postalCode: { isEmpty: 'Enter a postal code.' },
      ssn: {
        len: 'Enter the last 4 digits of your Social Security Number code (SSN).',
        onlyNumbers: 'SSN code can only contain numbers (0-9).',
      },
    },
  },
};

export default texts;

declare module '@/i18n/Texts' {
  // Derives the type from the constant, which keeps the nested error keys known to the compiler
  // without listing them twice.
  interface Texts {
    'payout/verification/personal': typeof texts;
  }
}
