const texts = {
  title: 'Admin',
  chat: 'Group chat',
  settings: 'Group settings',
  more: 'More',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    HeaderPost: typeof texts;
  }
}
