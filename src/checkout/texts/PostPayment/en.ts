const texts = {
  titleCard: 'Payment',
  titleNoCard: 'Add your card',
  payWith: 'We accept',
  creditCardTitle: 'Card details',
  typeTitle: 'Pay with',
  typeCard: 'My saved card',
  typeChange: 'Another card',
  button: 'Confirm',
  spinner: 'Your payment is on its way…',
  buttonPay: 'Pay $$',
  whenCharge: {
    card: {
      title: 'You pay nothing now',
      description:
        'Once the admin accepts your request, come back to the group and pay your share. Nothing is charged by itself.',
    },
    noCard: {
      description:
        'We only save your card now. You pay your share yourself, once the admin accepts your request.',
    },
  },
  info: "We'll let you know as soon as the admin answers.",
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PostPayment: typeof texts;
  }
}
