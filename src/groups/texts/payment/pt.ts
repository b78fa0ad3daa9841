import type en from './en';

export default {
  QuotaSentModal: {
    title0: 'Já estás dentro!',
    description0: 'A tua quota está paga. Diz olá ao admin no chat do grupo.',
    title1: 'Obtém o acesso',
    description1: 'O admin dá-te o acesso, no grupo ou no chat.',
    title2: 'Algo não funciona?',
    description2: 'Escreve primeiro ao admin. Se não se resolver, podes pedir um reembolso.',
    button: 'Seguinte',
    buttonEnd: 'Ir para o chat',
  },
  RenewSentModal: {
    title: 'Quota renovada!',
    description: 'Renovaste a tua participação em &&, o grupo de &&',
    button: 'Percebi',
  },
  ShareRefusedModal: {
    title: 'A tua quota não está paga',
    description: '&&\n\nNão pagaste nada por &&.',
    titleUnknown: 'Não sabemos se a tua quota está paga',
    unknown: 'Não encontramos o teu pagamento de &&. Vê o histórico de pagamentos antes de tentares de novo.',
    button: 'Tentar de novo',
  },
} satisfies typeof en;
