const texts = {
  welcomeTitle: 'Welcome',
  title: "Select the service you'd like to use or are already using",
  skip: 'Skip',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    OnBoardServices: typeof texts;
  }
}
