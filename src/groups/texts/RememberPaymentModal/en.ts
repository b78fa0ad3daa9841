const texts = {
  title: 'Payment requested',
  description:
    "We sent an email to urge the joiner to pay\n\nIf they don't pay a share within 48 hours, we suggest you remove them with the X next to their name",
  button: 'Got it',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    RememberPaymentModal: typeof texts;
  }
}
