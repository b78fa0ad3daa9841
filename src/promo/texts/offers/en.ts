const texts = {};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'promo/offers': typeof texts;
  }
}
