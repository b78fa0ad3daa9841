import providerMessages from '@/kit/payment/providerMessages/en';

const texts = {
  CreditCard: {
    remove: "We couldn't remove your card. Please try again.",
  },
  Stripe: providerMessages,
};

export default texts;

type Own = typeof texts;

declare module '@/i18n/Texts' {
  interface ErrorTexts extends Own {}
}
