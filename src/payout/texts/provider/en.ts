import providerMessages from '@/kit/payment/providerMessages/en';

const texts = {
  Errors: {
    ...providerMessages,
    payout_not_allowed: "You can't withdraw money at the moment",
    account_not_verified: 'Your account has to be verified first',
    bank_account_not_found: 'You have no bank account here any more',
    invalid_amount: "This sum isn't available any more",
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'payout/provider': typeof texts;
  }
}
