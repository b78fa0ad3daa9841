const texts = {
  more: 'Show more',
  less: 'Hide',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PinnedMessage: typeof texts;
  }
}
