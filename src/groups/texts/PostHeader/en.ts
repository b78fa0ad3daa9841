const texts = {
  annual: 'Yearly',
  monthly: 'Monthly',
  created: 'Group created on',
  badgeShield: {
    inside: "Protected payment: if the service doesn't work, ask for your money back",
    visitor: 'You pay only once the admin accepts you, and the payment is protected',
    calendar: 'You will have access to the product/service:\n&&',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PostHeader: typeof texts;
  }
}
