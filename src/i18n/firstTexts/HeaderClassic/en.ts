const texts = {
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
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    HeaderClassic: typeof texts;
  }
}
