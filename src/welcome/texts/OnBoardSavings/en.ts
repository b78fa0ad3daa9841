const texts = {
  discoverSaving: 'Discover the savings',
  savingTitle: 'Sharing the cost of {{services}} your savings will be:',
  ofSaving: 'of savings!',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    OnBoardSavings: typeof texts;
  }
}
