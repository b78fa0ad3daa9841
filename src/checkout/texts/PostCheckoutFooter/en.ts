const texts = {
  details: 'Details',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PostCheckoutFooter: typeof texts;
  }
}
