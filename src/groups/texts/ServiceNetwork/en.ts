const texts = {
  custom: 'Custom Groups',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    ServiceNetwork: typeof texts;
  }
}
