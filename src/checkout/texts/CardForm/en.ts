const texts = {
  cardNumberTitle: 'Card number',
  expDateTitle: 'Expiry date',
  cvcTitle: 'Security code',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    CardForm: typeof texts;
  }
}
