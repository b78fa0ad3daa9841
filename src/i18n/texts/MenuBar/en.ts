const texts = {
  profile: 'Profile',
  trust: 'Trust',
  wallet: 'Wallet',
  invite: 'Invite Friends',
  support: 'Support',
  settings: 'Settings',
  logout: 'Logout',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    MenuBar: typeof texts;
  }
}
