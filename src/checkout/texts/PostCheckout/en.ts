const texts = {
  title: 'How do you know the admin?',
  declareRelation: {
    connected: 'Confirm your relationship with the admin of this group',
    not_connected: 'Select the relationship you have with &&',
  },
  buttonContinue: 'Continue',
  buttonProceed: 'Continue to payment',
  buttonSend: 'Send the request',
  datePeriod: '&& -> &&',
  price: '$$ per month',
  priceAnnual: '$$ per year',
  priceExperience: '$$ in total',
  Renewal: {
    monthly: 'A new share every month',
    annual: 'A new share every year',
  },
  tos: 'I have read the sharing rules of this service and will keep to them',
  tosCustom: 'The provider of $$ allows sharing it, and I will keep to its terms',
  rules: 'Read the sharing rules',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PostCheckout: typeof texts;
  }
}
