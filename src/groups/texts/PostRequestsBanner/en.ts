const texts = {
  title: 'You have pending requests for this group!',
  button: 'See all',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PostRequestsBanner: typeof texts;
  }
}
