const texts = {
  searchPlaceholder: 'Search groups',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    Header: typeof texts;
  }
}
