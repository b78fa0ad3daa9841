/*
 * Gives the Italian wording for the bank account form, its errors and the banner, in the key
 * structure that the English texts define.
 */
import type en from './en';

/**
 * The check at the end rejects a missing or unknown key but accepts any wording, because the
 * English values have the type string.
 */
export default {
  EditBankAccountPage: {
    title: 'Conto bancario',
    Form: {
      accountHolder: 'Nome dell’intestatario',
      iban: 'IBAN',
      sortCode: 'Sort Code',
      routingNumber: 'Routing Number',
      accountNumber: 'Account Number',
      button: 'Salva',
    },
    actions: {
      saveBankAccount: { error: 'Non siamo riusciti a salvare il conto bancario. Riprova.' },
    },
  },
  EditBankAccountFormData: {
    errors: {
      notAccountHolder: 'Il nome dell’intestatario non è valido',
      notIban: 'L’IBAN non è valido',
      notSortCode: 'Il Sort Code non è valido',
      notRoutingNumber: 'Il Routing Number non è valido',
      notAccountNumber: 'L’Account Number non è valido',
    },
  },
  N26Banner: {
    text: 'Non hai un IBAN o cerchi un’alternativa alle carte di credito?',
    findMore: 'Scopri N26',
  },
} satisfies typeof en;
