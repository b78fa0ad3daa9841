const texts = {
  DialogModal: {
    cancel: 'Go back',
    confirm: 'Confirm',
    submit: 'OK',
  },
  HeaderClassic: {
    avatarMenu: {
      account: 'Account',
      contacts: 'Contacts',
      faqs: 'Help',
      logout: 'Log Out',
      trust: 'Trust',
      wallet: 'Wallet',
    },
    groupMenu: {
      create: 'Create Group',
      created: 'Created',
      joined: 'Joined',
      network: 'Network',
      pending: 'Pending',
      sharings: 'My Groups',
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
    saveCard: 'Saving your credit card',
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
  'NavBar.items.network': 'Network',
  'NavBar.items.groups': 'Groups',
  'NavBar.items.social': 'Contacts',
  'NavBar.items.menu': 'Menu',
  'NavBar.items.help': 'Faqs',
  appVersion: 'App Version',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'i18n/firstTexts/app': typeof texts;
  }
}
