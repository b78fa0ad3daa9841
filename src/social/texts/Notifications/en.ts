const texts = {
  empty: 'No notifications found',
  readAll: 'Remove all notifications',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    Notifications: typeof texts;
  }
}
