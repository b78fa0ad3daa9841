/*
 * Gives the Italian wording for the personal data form, its save results and its field errors, and
 * stops compiling when a key is missing.
 */
import type en from './en';

/**
 * The ssn errors cover two cases: len asks for the last 4 digits, onlyNumbers rejects other
 * characters. An input like "12a4" has the right length and fits only the second text, so keep the
 * two messages distinct.
 */
export default {
  EditFinancialDetailsPage: {
    title: 'Dati personali',
    info: 'Dacci questi dati per verificare il tuo account',
    labels: {
      firstName: 'Nome',
      lastName: 'Cognome',
      birthday: 'Data di nascita',
      addressOfResidence: 'Indirizzo di residenza',
      address: 'Indirizzo',
      city: 'Città',
      postalCode: 'CAP',
      ssn: 'Codice SSN',
      saveButton: 'Salva',
    },
    actions: {
      saveFinancialDetails: {
        success: 'I tuoi dati sono salvati!',
        error: 'Compila tutti i campi',
        failure: 'Non siamo riusciti a salvare i tuoi dati. Riprova.',
      },
    },
  },
  EditFinancialDetailsData: {
    errors: {
      firstName: {
        equalsLastName: 'Nome e cognome non possono essere uguali',
        invalidName: 'Il nome non è valido',
        isEmpty: 'Il nome deve avere almeno 2 lettere',
      },
      lastName: {
        equalsFirstname: 'Cognome e nome non possono essere uguali',
        invalidName: 'Il cognome non è valido',
        isEmpty: 'Il cognome deve avere almeno 2 lettere',
      },
      birthday: { invalidDate: 'La data di nascita non è valida' },
      address: { isEmpty: 'Scrivi il tuo indirizzo' },
      city: { isEmpty: 'Scrivi la tua città' },
      postalCode: { isEmpty: 'Scrivi il CAP' },
      ssn: {
        len: 'Scrivi le ultime 4 cifre del tuo Social Security Number (SSN)',
        onlyNumbers: 'L’SSN può avere solo cifre (0-9)',
      },
    },
  },
} satisfies typeof en;
