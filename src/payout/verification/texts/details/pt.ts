/*
 * Gives the Portuguese wording for the verification page and its summaries, tied to the English
 * texts by a type-only import that disappears when compiled.
 */
import type en from './en';

/**
 * The wording addresses the user as "tu" and uses European Portuguese words such as "Apelido" and
 * "Morada", so new texts should follow that. In SummaryItem, ssnProvided only says that the number
 * is there, while infoMissing and infoRequired stand for data that isn't.
 */
export default {
  DetailsPage: {
    title: 'Verifica a tua conta',
    button: 'Continuar',
  },
  Payout: {
    overrides: {
      DetailsPage: { button: 'CONTINUAR E LEVANTAR' },
    },
  },
  FinancialDetails: {
    HelperText: {
      UNVERIFIED: 'Completa os passos abaixo para verificares a tua conta',
      PENDING:
        'Estamos a verificar os teus dados. Pode demorar de alguns minutos a algumas horas: entretanto, continua a usar a app.',
      VERIFIED: 'Os teus dados estão verificados',
    },
  },
  PersonalDetailsSummary: {
    title: 'Dados pessoais',
    buttonEdit: 'Alterar os dados pessoais',
    SummaryItem: {
      firstName: 'Nome',
      lastName: 'Apelido',
      ssn: 'Número da Segurança Social (SSN)',
      ssnProvided: 'Já o temos',
      birthday: 'Data de nascimento',
      address: 'Morada de residência',
      infoRequired: 'Precisamos deste dado',
      infoMissing: 'Sem dados',
    },
  },
  BankAccountSummary: {
    title: 'Conta bancária',
    buttonEdit: 'Alterar',
    buttonAdd: 'Adicionar uma conta bancária',
  },
  BankAccountSummaryItem: {
    title: 'IBAN',
    info: 'Altera o teu IBAN',
  },
  DocumentSummaryItem: {
    title: 'Documento de identificação',
    titleAdditional: 'Documento adicional',
    HelperText: {
      UNVERIFIED: 'Carrega um documento',
      PENDING: 'Documento carregado',
      VERIFIED: 'Documento verificado',
    },
    uploadButton: 'Carregar',
  },
} satisfies typeof en;
