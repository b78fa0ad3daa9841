const texts = {
  title: 'How refunds work',
  subtitle: 'You can ask for a refund within 25 days of the payment',
  description:
    'If your request is granted, the amount you paid goes back to your payment method and the transaction costs come back as a coupon for your next payment.',
  seeMore: 'See more',
  button: {
    post: 'Go back',
    refunds: 'Continue',
  },
  step: {
    '0': {
      title: 'Share payment',
      description: 'Total refund: $$\nTransaction costs as a coupon: $$',
    },
    '2': {
      title: 'After 25 days',
      description: 'The share can no longer be refunded',
    },
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    RefundDetails: typeof texts;
  }
}
