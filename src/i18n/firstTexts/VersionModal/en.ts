const texts = {
  button: 'Update now',
  description: "The app you're using is out of date.\n\nPress below to switch to the latest version.",
  title: 'New version available',
  progress: 'Downloading: {{share}}%',
  failed: "The new version didn't come through. Check your connection and try again.",
  typed: "What you've typed here will be gone after the update. Copy it first if you need it.",
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    VersionModal: typeof texts;
  }
}
