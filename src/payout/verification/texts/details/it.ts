/*
 * Gives the Italian wording for the verification page and its summaries, and compiles only while
 * its keys agree with those of the English texts.
 */
import type en from './en';

/**
 * Payout.overrides repeats the path DetailsPage.button with a second wording: "Continua" becomes
 * "CONTINUA E PRELEVA". Keep the nested names equal to the outer ones. The apostrophes are
 * typographic (’), so they don't end the single-quoted strings.
 */
export default {
  DetailsPage: {
    title: 'Verifica il tuo account',
    button: 'Continua',
  },
  Payout: {
    overrides: {
      DetailsPage: { button: 'CONTINUA E PRELEVA' },
    },
  },
  FinancialDetails: {
    HelperText: {
      UNVERIFIED: 'Completa i passi qui sotto per verificare il tuo account',
      PENDING:
        'Stiamo verificando i tuoi dati. Può richiedere da qualche minuto a qualche ora: intanto continua a usare l’app.',
      VERIFIED: 'I tuoi dati sono verificati',
    },
  },
  PersonalDetailsSummary: {
    title: 'Dati personali',
    buttonEdit: 'Modifica i dati personali',
    SummaryItem: {
      firstName: 'Nome',
      lastName: 'Cognome',
      ssn: 'Social Security Number (SSN)',
      ssnProvided: 'Ce l’abbiamo già',
      birthday: 'Data di nascita',
      address: 'Indirizzo di residenza',
      infoRequired: 'Ci serve questo dato',
      infoMissing: 'Nessun dato',
    },
  },
  BankAccountSummary: {
    title: 'Conto bancario',
    buttonEdit: 'Modifica',
    buttonAdd: 'Aggiungi un conto bancario',
  },
  BankAccountSummaryItem: {
    title: 'IBAN',
    info: 'Cambia il tuo IBAN',
  },
  DocumentSummaryItem: {
    title: 'Documento d’identità',
    titleAdditional: 'Documento aggiuntivo',
    HelperText: {
      UNVERIFIED: 'Carica un documento',
      PENDING: 'Documento caricato',
      VERIFIED: 'Documento verificato',
    },
    uploadButton: 'Carica',
  },
} satisfies typeof en;
