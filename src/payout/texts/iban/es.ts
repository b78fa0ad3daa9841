import type en from './en';

export default {
  VerifyIBANModal: {
    title: 'VERIFICACIÓN DE SEGURIDAD',
    descriptionCode: 'Para saber que eres tú, hemos enviado un código al número de teléfono %%.',
    codeField: 'Escribe el código',
    codePlaceholder: 'p. ej. ABCDE',
    buttonResendCode: 'REENVIAR',
    buttonCode: 'Confirmar',
  },
} satisfies typeof en;
