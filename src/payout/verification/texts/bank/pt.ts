/*
 * Gives the Portuguese wording for the bank account form, its errors and the banner, checked at
 * compile time against the shape of the English texts.
 */
import type en from './en';

/**
 * Unlike Spanish and Italian, the bank terms are translated here: sortCode is "Código da agência"
 * in the label and again in notSortCode.
 */
export default {
  EditBankAccountPage: {
    title: 'Conta bancária',
    Form: {
      accountHolder: 'Nome do titular',
      iban: 'IBAN',
      sortCode: 'Código da agência',
      routingNumber: 'Código do banco',
      accountNumber: 'Número da conta',
      button: 'Guardar',
    },
    actions: {
      saveBankAccount: { error: 'Não conseguimos guardar a conta bancária. Tenta de novo.' },
    },
  },
  EditBankAccountFormData: {
    errors: {
      notAccountHolder: 'O nome do titular não é válido',
      notIban: 'O IBAN não é válido',
      notSortCode: 'O código da agência não é válido',
      notRoutingNumber: 'O código do banco não é válido',
      notAccountNumber: 'O número da conta não é válido',
    },
  },
  N26Banner: {
    text: 'Não tens IBAN ou queres uma alternativa aos cartões de crédito?',
    findMore: 'Descobre o N26',
  },
} satisfies typeof en;
