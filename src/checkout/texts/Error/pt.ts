import providerMessages from '@/kit/payment/providerMessages/pt';

const texts = {
  CreditCard: {
    remove: 'Não conseguimos eliminar o teu cartão. Tenta de novo.',
  },
  Stripe: providerMessages,
};

export default texts;
