const texts = {
  badgeShield: "Your payment is protected: if the service doesn't work, you can ask for a refund",
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PostCheckoutSummary: typeof texts;
  }
}
