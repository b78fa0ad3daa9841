const texts = {
  button: 'Update now',
  description: "The app you're using is out of date.\n\nPress below to switch to the latest version.",
  title: 'New version available',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    VersionModal: typeof texts;
  }
}
