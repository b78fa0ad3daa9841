const texts = {
  title: 'Start Sharing',
  joinGroup: 'Join a group',
  joinGroupDescription: 'Share subscriptions offered by the community, and share the cost of the service',
  join: 'Join now',
  shareSubscription: 'Share a subscription',
  shareSubscriptionDescription: 'Create your own group and share the cost of the service with the community',
  create: 'Create your own group',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    OnBoardSharing: typeof texts;
  }
}
