import providerMessages from '@/kit/payment/providerMessages/en';

const texts = {
  Errors: providerMessages,
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'payout/provider': typeof texts;
  }
}
