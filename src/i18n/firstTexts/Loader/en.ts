const texts = {
  compression: 'Preparing your picture',
  generic: 'Loading',
  removeCard: 'Removing your credit card',
  saveCard: 'Saving your credit card',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    Loader: typeof texts;
  }
}
