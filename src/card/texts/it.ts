import providerMessages from '@/kit/payment/providerMessages/it';
import type en from './en';

export default {
  CreditCardModal: {
    title: {
      save: 'Aggiungi la tua carta',
      autopromo: 'Mantieni il tuo posto',
    },
    description: {
      save: 'Partecipi a un gruppo, ma non hai una carta salvata per pagare la prossima quota.',
      autopromo:
        '&& ti ha regalato un periodo in &&.\n\nPer restare nel gruppo dopo il &&, aggiungi una carta.',
    },
    button: 'Salva la carta',
  },
  Error: {
    Stripe: providerMessages,
  },
} satisfies typeof en;
