const texts = {};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'account/settings': typeof texts;
  }
}
