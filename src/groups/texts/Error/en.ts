const texts = {
  RatingPopup: {
    empty: 'Choose your stars first',
    send: "We couldn't save your review. Please try again.",
  },
};

export default texts;

type Own = typeof texts;

declare module '@/i18n/Texts' {
  interface ErrorTexts extends Own {}
}
