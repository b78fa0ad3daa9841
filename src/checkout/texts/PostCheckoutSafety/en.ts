const texts = {
  title: 'You are protected',
  management: {
    start: 'Secure payments: $$',
    end: {
      true: 'you pay on Mivelo, and your card details stay with the payment provider',
      false: 'you pay nothing until the admin accepts you',
    },
  },
  assurance: {
    start: 'Warranty: $$',
    end: "if the service doesn't work, you can ask for a refund",
  },
  effort: {
    start: 'No commitment: $$',
    end: 'leave the group whenever you like',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PostCheckoutSafety: typeof texts;
  }
}
