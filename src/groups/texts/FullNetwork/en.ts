const texts = {
  back: 'Earlier services',
  forward: 'More services',
  categories: 'Categories',
  empty: 'There are no groups here yet',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    FullNetwork: typeof texts;
  }
}
