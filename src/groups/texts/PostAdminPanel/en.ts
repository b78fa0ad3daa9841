const texts = {
  info: 'Admin Info',
  activity: 'Admin Activity',
  admin: 'Admin: &&',
  badge: 'Admin',
  badgeBoyDescription: 'There are already && people sharing && on Mivelo!',
  email: 'Email verified',
  cellphone: 'Phone verified',
  document: 'Document verified',
  cellphoneMissing: 'Phone not verified',
  documentMissing: 'Document not verified',
  trust: 'Trust:',
  trustTooltipTitle: 'Trust',
  trustTooltipDescription:
    "The Trust level represents the trustworthiness of this group's admin.\n\nThis number increases when users verify their data and maintain good behavior on Mivelo.",
  editRating: 'Change your rating',
  postCreated: {
    key: 'Active groups:',
    single: '&& group',
    multiple: '&& groups',
  },
  postCreatedFirstPerson: {
    single: '&& group',
    multiple: '&& groups',
  },
  lastSession: {
    key: 'Last access:',
    online: 'Online',
    minutesAgo: 'Few minutes ago',
    today: 'Today',
    lastDays: 'Few days ago',
    last30Days: 'Few weeks ago',
    offline: 'Some months ago',
  },
  chatResponseTime: {
    key: 'Response time:',
    noValue: 'Not available',
    minute: 'Less than 1 minute',
    '15minutes': 'Within 15 minutes',
    '30minutes': 'Within 30 minutes',
    hour: 'Within 1 hour',
    '6Hours': 'Within a few hours',
    day: 'Within 1 day',
    '7day': 'Within a few days',
    sleep: 'More than 7 days',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PostAdminPanel: typeof texts;
  }
}
