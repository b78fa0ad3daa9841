const texts = {
  button: 'Got it',
  description: 'Remember to enter the code && to get € 10 as a gift on HYPE',
  title: 'A gift from HYPE',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    HypeModal: typeof texts;
  }
}
