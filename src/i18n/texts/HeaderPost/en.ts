const texts = {
  back: 'Back',
  home: 'Home',
  title: 'Admin',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    HeaderPost: typeof texts;
  }
}
