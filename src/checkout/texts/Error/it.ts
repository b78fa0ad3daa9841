import providerMessages from '@/kit/payment/providerMessages/it';

const texts = {
  CreditCard: {
    remove: 'Non siamo riusciti a eliminare la tua carta. Riprova.',
  },
  Stripe: providerMessages,
};

export default texts;
