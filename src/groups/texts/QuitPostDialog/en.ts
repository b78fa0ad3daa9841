const texts = {
  title: 'Confirm you want to leave the group',
  description:
    'By confirming, you can continue to use\nthe service until &&, then you will leave\nthe group permanently and no fee will be charged\n\nNote: if you are entitled to a refund, you can request it by && from the Refunds section of your wallet',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    QuitPostDialog: typeof texts;
  }
}
