const texts = {
  custom: 'Discover More',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    Services: typeof texts;
  }
}
