/*
 * Gives the Spanish wording for the bank account form, its errors and the banner, with English
 * imported only as a type, so the import leaves nothing at runtime.
 */
import type en from './en';

/**
 * Label and error use the same term, such as "Sort Code" in both, so change them together.
 */
export default {
  EditBankAccountPage: {
    title: 'Cuenta bancaria',
    Form: {
      accountHolder: 'Nombre del titular',
      iban: 'IBAN',
      sortCode: 'Sort Code',
      routingNumber: 'Routing Number',
      accountNumber: 'Account Number',
      button: 'Guardar',
    },
    actions: {
      saveBankAccount: { error: 'No hemos podido guardar la cuenta bancaria. Inténtalo de nuevo.' },
    },
  },
  EditBankAccountFormData: {
    errors: {
      notAccountHolder: 'El nombre del titular no es válido',
      notIban: 'El IBAN no es válido',
      notSortCode: 'El Sort Code no es válido',
      notRoutingNumber: 'El Routing Number no es válido',
      notAccountNumber: 'El Account Number no es válido',
    },
  },
  N26Banner: {
    text: '¿No tienes IBAN o buscas una alternativa a las tarjetas de crédito?',
    findMore: 'Descubre N26',
  },
} satisfies typeof en;
