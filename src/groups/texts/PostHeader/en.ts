const texts = {
  annual: 'Yearly',
  monthly: 'Monthly',
  badgeShield: {
    inside: "Protected payment: if the service doesn't work, ask for your money back",
    visitor: 'You pay only once the admin accepts you, and the payment is protected',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PostHeader: typeof texts;
  }
}
