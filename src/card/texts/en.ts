import providerMessages from '@/kit/payment/providerMessages/en';

const texts = {
  CreditCardModal: {
    title: {
      save: 'Add your card',
      autopromo: 'Keep your slot',
    },
    description: {
      save: "You're in a group, but you have no saved card to pay your next share.",
      autopromo: '&& gave you a free period in &&.\n\nTo stay in the group after &&, add a card.',
    },
    button: 'Save the card',
  },
  Error: {
    Stripe: providerMessages,
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    card: typeof texts;
  }
}
