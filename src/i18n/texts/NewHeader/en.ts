const texts = {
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
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    NewHeader: typeof texts;
  }
}
