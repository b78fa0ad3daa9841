import providerMessages from '@/kit/payment/providerMessages/pt';
import type en from './en';

export default {
  CreditCardModal: {
    title: {
      save: 'Adiciona o teu cartão',
      autopromo: 'Mantém o teu lugar',
    },
    description: {
      save: 'Participas num grupo, mas não tens cartão guardado para pagar a próxima quota.',
      autopromo:
        '&& ofereceu-te um período em &&.\n\nPara ficares no grupo depois de &&, adiciona um cartão.',
    },
    button: 'Guardar cartão',
  },
  Error: {
    Stripe: providerMessages,
  },
} satisfies typeof en;
