const texts = {
  available: 'Current balance',
  withdrawable: 'Ready to transfer',
  how: 'How does it work?',
  paymentsHistory: 'Payment History',
  creditCard: 'Credit Card %%',
  seeAll: 'See all',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    AccountWallet: typeof texts;
  }
}
