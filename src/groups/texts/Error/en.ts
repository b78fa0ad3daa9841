const texts = {
  POST_NOT_FOUND: "This group doesn't exist any more",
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
