const texts = {
  seeMore: 'How it works',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PostBadgeRefund: typeof texts;
  }
}
