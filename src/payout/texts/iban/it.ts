import type en from './en';

export default {
  VerifyIBANModal: {
    title: 'VERIFICA DI SICUREZZA',
    descriptionCode: 'Per sapere che sei tu, abbiamo inviato un codice al numero di telefono %%.',
    codeField: 'Inserisci il codice',
    codePlaceholder: 'es. ABCDE',
    buttonResendCode: 'INVIA DI NUOVO',
    buttonCode: 'Conferma',
  },
} satisfies typeof en;
