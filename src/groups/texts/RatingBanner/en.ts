const texts = {
  ratingTitle: 'How is it going in this group?',
  ratingBannerButton: 'Rate',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    RatingBanner: typeof texts;
  }
}
