/*
 * Gives the Spanish wording for the verification page and its summaries, with the same keys as the
 * English texts, which are imported for their type alone.
 */
import type en from './en';

/**
 * HelperText appears twice with the keys UNVERIFIED, PENDING and VERIFIED: under FinancialDetails
 * it speaks of the whole account, under DocumentSummaryItem of one document. A new status key has
 * to go into the English file first, or the check at the end rejects it.
 */
export default {
  DetailsPage: {
    title: 'Verifica tu cuenta',
    button: 'Continuar',
  },
  Payout: {
    overrides: {
      DetailsPage: { button: 'CONTINUAR Y RETIRAR' },
    },
  },
  FinancialDetails: {
    HelperText: {
      UNVERIFIED: 'Completa los pasos de abajo para verificar tu cuenta',
      PENDING:
        'Estamos verificando tus datos. Puede tardar desde unos minutos hasta unas horas: mientras tanto, sigue usando la app.',
      VERIFIED: 'Tus datos están verificados',
    },
  },
  PersonalDetailsSummary: {
    title: 'Datos personales',
    buttonEdit: 'Cambiar los datos personales',
    SummaryItem: {
      firstName: 'Nombre',
      lastName: 'Apellido',
      ssn: 'Número de la Seguridad Social (SSN)',
      ssnProvided: 'Ya lo tenemos',
      birthday: 'Fecha de nacimiento',
      address: 'Dirección de residencia',
      infoRequired: 'Necesitamos este dato',
      infoMissing: 'Sin datos',
    },
  },
  BankAccountSummary: {
    title: 'Cuenta bancaria',
    buttonEdit: 'Cambiar',
    buttonAdd: 'Añadir una cuenta bancaria',
  },
  BankAccountSummaryItem: {
    title: 'IBAN',
    info: 'Cambia tu IBAN',
  },
  DocumentSummaryItem: {
    title: 'Documento de identidad',
    titleAdditional: 'Documento adicional',
    HelperText: {
      UNVERIFIED: 'Sube un documento',
      PENDING: 'Documento subido',
      VERIFIED: 'Documento verificado',
    },
    uploadButton: 'Subir',
  },
} satisfies typeof en;
