const texts = {
  requests: 'Requests',
  notifications: 'Notifications',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    NotificationsPager: typeof texts;
  }
}
