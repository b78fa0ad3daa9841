const texts = {
  message: 'No results found',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    NotFound: typeof texts;
  }
}
