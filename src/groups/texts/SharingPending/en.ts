const texts = {
  empty: "You haven't sent any requests",
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    SharingPending: typeof texts;
  }
}
