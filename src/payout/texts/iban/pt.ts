import type en from './en';

export default {
  VerifyIBANModal: {
    title: 'VERIFICAÇÃO DE SEGURANÇA',
    descriptionCode: 'Para sabermos que és tu, enviámos um código para o número de telefone %%.',
    codeField: 'Escreve o código',
    codePlaceholder: 'p. ex. ABCDE',
    buttonResendCode: 'REENVIAR',
    buttonCode: 'Confirmar',
  },
} satisfies typeof en;
