const texts = {
  HeaderClassic: {
    avatarMenu: {
      account: 'Account',
      contacts: 'Contacts',
      faqs: 'Help',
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
  Loader: {
    saveCard: 'Saving your credit card',
  },
  'NavBar.items.network': 'Network',
  'NavBar.items.groups': 'Groups',
  'NavBar.items.social': 'Contacts',
  'NavBar.items.menu': 'Menu',
  'NavBar.items.help': 'Faqs',
  appVersion: 'App Version',
  AppReview: {
    title: 'Do you like Mivelo?',
    body: 'Tell us with a few stars. It only takes a second.',
    submit: 'Send',
    later: 'Maybe later',
  },
  Header: {
    searchPlaceholder: 'Search groups',
    home: 'Home',
    account: 'Account',
    referral: 'Invite friends',
    notifications: 'Notifications',
  },
  MenuBar: {
    profile: 'Profile',
    trust: 'Trust',
    wallet: 'Wallet',
    invite: 'Invite Friends',
    support: 'Support',
    settings: 'Settings',
    logout: 'Logout',
  },
  NewHeader: {
    feed: 'Activities',
    'payment-history': 'Payment History',
    'promo-history': 'Promotion',
    'credit-card': 'Credit Card',
    support: 'Support',
    profile: 'User Profile',
    migration: 'Wallet Update',
    rules: 'Rules for Sharing',
    account: {
      title: 'Account',
      trust: 'Trust',
      settings: 'Settings',
      wallet: 'Wallet',
      profile: 'Profile',
      notifications: 'Notifications',
      security: 'Security',
      privacy: 'Privacy',
      language: 'Language',
      info: 'Info',
    },
    social: {
      title: 'Contacts',
      contacts: 'Your friends',
      invited: 'Requests',
      incoming: 'Requests',
      suggestions: 'Suggested for you',
    },
    referral: {
      title: 'Invite Friends',
      activated: 'Activated',
    },
  },
  NotFound: {
    message: 'No results found',
  },
  NotificationsPager: {
    requests: 'Requests',
    notifications: 'Notifications',
    request: 'Request',
    notification: 'Notification',
  },
  PromoModal: {
    button: 'Got it',
    description: 'Congratulations! You received a && Sharing Coupon to start sharing!',
    title: 'A gift for you!',
  },
  PaymentHistory: {
    promo: {
      free_4_ever: 'Free for you',
    },
  },
  OpenOutside: {
    waiting: 'Just a moment…',
    title: 'Your page is ready',
    description: "Your browser didn't open it by itself",
    button: 'Open',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'i18n/app': typeof texts;
  }
}
