const texts = {
  empty: 'No request found',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    Requests: typeof texts;
  }
}
