const texts = {
  requests: 'Requests',
  notifications: 'Notifications',
  request: 'Request',
  notification: 'Notification',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    NotificationsPager: typeof texts;
  }
}
