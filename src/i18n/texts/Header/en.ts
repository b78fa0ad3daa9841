const texts = {
  searchPlaceholder: 'Search groups',
  home: 'Home',
  account: 'Account',
  referral: 'Invite friends',
  notifications: 'Notifications',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    Header: typeof texts;
  }
}
