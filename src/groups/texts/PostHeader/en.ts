const texts = {
  annual: 'Yearly',
  monthly: 'Monthly',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PostHeader: typeof texts;
  }
}
