const texts = {
  title: 'Enter the name of a shared service you would like to find in the search field',
  empty: 'No group found. Try another name.',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    Search: typeof texts;
  }
}
