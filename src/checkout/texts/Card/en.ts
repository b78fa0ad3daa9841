const texts = {
  number: 'Card number\n%%',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    Card: typeof texts;
  }
}
