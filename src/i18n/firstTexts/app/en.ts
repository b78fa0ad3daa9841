const texts = {
  DialogModal: {
    cancel: 'Go back',
    confirm: 'Confirm',
    submit: 'OK',
  },
  HeaderClassic: {
    avatarMenu: {
      logout: 'Log Out',
    },
  },
  IconName: {
    back: 'Back',
    close: 'Close',
    month: 'Month',
    year: 'Year',
    previousMonth: 'Previous month',
    nextMonth: 'Next month',
  },
  Loader: {
    generic: 'Loading',
  },
  VersionModal: {
    button: 'Update now',
    description: "The app you're using is out of date.\n\nPress below to switch to the latest version.",
    title: 'New version available',
    progress: 'Downloading: {{share}}%',
    failed: "The new version didn't come through. Check your connection and try again.",
    typed: "What you've typed here will be gone after the update. Copy it first if you need it.",
  },
  VersionNotSupported: {
    button: 'Update',
    description: 'This version of Mivelo no longer works.\nUpdate the app to keep sharing.',
    title: 'Time for an update',
  },
  find: 'Find',
  continue: 'Continue',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'i18n/firstTexts/app': typeof texts;
  }
}
