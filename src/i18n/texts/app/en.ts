const texts = {
  LoginOrSignup: {
    continueWith_NONE: 'Continue',
    continueWith_TOUCH_ID: 'Continue with Touch ID',
    continueWith_FACE_ID: 'Continue with Face ID',
    continueWith_FINGERPRINT: 'Continue with your fingerprint',
    continueWith_FACE_AUTHENTICATION: 'Continue with your face',
    continueWith_IRIS_AUTHENTICATION: 'Continue with your iris',
    BiometricAskLoginTitle: {
      NONE: '',
      TOUCH_ID: '',
      FACE_ID: '',
      FINGERPRINT: 'Verify your identity to log in with your fingerprint',
      FACE_AUTHENTICATION: 'Verify your identity to log in with your face',
      IRIS_AUTHENTICATION: 'Verify your identity to log in with your iris',
    },
    BiometricAskActivateTitle: {
      NONE: '',
      TOUCH_ID: '',
      FACE_ID: '',
      FINGERPRINT: 'Verify your identity to enable login with fingerprint',
      FACE_AUTHENTICATION: 'Verify your identity to enable login with face authentication',
      IRIS_AUTHENTICATION: 'Verify your identity to enable login with iris authentication',
    },
  },
  App: {
    spinnerAuth: 'Logging you in…',
    spinnerUser: 'Loading your profile…',
  },
  AppReview: {
    title: 'Do you like Mivelo?',
    body: 'Tell us with a few stars. It only takes a second.',
    submit: 'Send',
    later: 'Maybe later',
  },
  DevNavigator: {
    button: 'Go',
    description: 'Open any screen by its address',
    route: 'Address',
    routePlaceholder: 'e.g. /home/full',
    title: 'Go to a screen',
  },
  Header: {
    searchPlaceholder: 'Search groups',
    home: 'Home',
    account: 'Account',
    referral: 'Invite friends',
    notifications: 'Notifications',
  },
  HypeModal: {
    button: 'Got it',
    description: 'Remember to enter the code && to get € 10 as a gift on HYPE',
    title: 'A gift from HYPE',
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
  Tooltip: {
    disabled: 'Not available right now',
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
