import providerMessages from '@/kit/payment/providerMessages/es';

const texts = {
  CreditCard: {
    remove: 'No hemos podido eliminar tu tarjeta. Inténtalo de nuevo.',
  },
  Stripe: providerMessages,
};

export default texts;
