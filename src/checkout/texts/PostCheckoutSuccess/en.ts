const texts = {
  FastCheckout: {
    Yes: {
      title: 'Request sent!',
      description: "Nothing has been charged. Here's what happens next:",
      button: 'Back to the group',
    },
    No: {
      title: 'Request sent!',
      description: 'Get your card ready while the admin decides',
      button: 'Add my card',
    },
  },
  listOne: 'The admin reads your request and answers',
  listTwo: 'We let you know at once',
  listThree: 'You pay your share and are in &&',
  checkoutFinished:
    "With a saved card you can pay as soon as you're accepted, before the last slot is gone. Until then nothing is charged.",
  tips: 'Good to know',
  tipOne: 'A complete profile is accepted sooner.',
  tipTwo: 'You can take your request back at any time before you pay.',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PostCheckoutSuccess: typeof texts;
  }
}
