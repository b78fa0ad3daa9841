const texts = {
  POST_NOT_FOUND: "This group doesn't exist any more",
  Chat: {
    send: "We couldn't send your message. It's back where you typed it.",
  },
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
