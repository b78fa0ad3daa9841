const texts = {
  from: 'From',
  to: 'To',
  empty: 'No movements in this period',
  promo: {
    auto_promo: 'Free month',
    cross_selling_promo_joiner: 'Promotion for a second group',
    free_4_ever: 'Free for you',
    promo_black_friday: 'Black Friday',
    refunded_fee: 'Service fee refunded',
    refund_token: 'Refund coupon',
    viral_loop: 'Invited friend',
    viral_loop_init: 'Invited friend',
    viral_loop_v2: 'Invited friend',
    viral_loop_welcome: 'Welcome gift',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PaymentHistory: typeof texts;
  }
}
