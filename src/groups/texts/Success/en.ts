const texts = {
  thankyouMessage: 'Thanks for your answer!',
};

export default texts;

type Own = typeof texts;

declare module '@/i18n/Texts' {
  interface SuccessTexts extends Own {}
}
