const texts = {
  button: 'Got it',
  description: 'Congratulations! You received a && Sharing Coupon to start sharing!',
  title: 'A gift for you!',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PromoModal: typeof texts;
  }
}
