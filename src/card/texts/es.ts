import providerMessages from '@/kit/payment/providerMessages/es';
import type en from './en';

export default {
  CreditCardModal: {
    title: {
      save: 'Añade tu tarjeta',
      autopromo: 'Conserva tu puesto',
    },
    description: {
      save: 'Participas en un grupo, pero no tienes tarjeta guardada para pagar la próxima cuota.',
      autopromo:
        '&& te ha regalado un periodo en &&.\n\nPara seguir en el grupo después del &&, añade una tarjeta.',
    },
    button: 'Guardar tarjeta',
  },
  Error: {
    Stripe: providerMessages,
  },
} satisfies typeof en;
