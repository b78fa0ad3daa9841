/*
 * Gives the Portuguese wording for the personal data form, its save results and its field errors,
 * using the English texts only as a compile-time shape.
 */
import type en from './en';

/**
 * Key spelling is part of the contract: firstName has equalsLastName, but lastName has
 * equalsFirstname with a small "n", and the check at the end accepts only these forms. The labels
 * distinguish addressOfResidence, "Morada de residência", from the single field address, "Morada".
 */
export default {
  EditFinancialDetailsPage: {
    title: 'Dados pessoais',
    info: 'Dá-nos estes dados para verificares a tua conta',
    labels: {
      firstName: 'Nome',
      lastName: 'Apelido',
      birthday: 'Data de nascimento',
      addressOfResidence: 'Morada de residência',
      address: 'Morada',
      city: 'Cidade',
      postalCode: 'Código postal',
      ssn: 'Código SSN',
      saveButton: 'Guardar',
    },
    actions: {
      saveFinancialDetails: {
        success: 'Os teus dados estão guardados!',
        error: 'Preenche todos os campos',
        failure: 'Não conseguimos guardar os teus dados. Tenta de novo.',
      },
    },
  },
  EditFinancialDetailsData: {
    errors: {
      firstName: {
        equalsLastName: 'O nome e o apelido não podem ser iguais',
        invalidName: 'O nome não é válido',
        isEmpty: 'O nome precisa de pelo menos 2 letras',
      },
      lastName: {
        equalsFirstname: 'O apelido e o nome não podem ser iguais',
        invalidName: 'O apelido não é válido',
        isEmpty: 'O apelido precisa de pelo menos 2 letras',
      },
      birthday: { invalidDate: 'A data de nascimento não é válida' },
      address: { isEmpty: 'Escreve a tua morada' },
      city: { isEmpty: 'Escreve a tua cidade' },
      postalCode: { isEmpty: 'Escreve o código postal' },
      ssn: {
        len: 'Escreve os últimos 4 algarismos do teu número da Segurança Social (SSN)',
        onlyNumbers: 'O SSN só pode ter algarismos (0-9)',
      },
    },
  },
} satisfies typeof en;
