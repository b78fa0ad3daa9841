const texts = {
  OnBoardSavings: {
    discoverSaving: 'Discover the savings',
    savingTitle: 'Sharing the cost of {{services}} your savings will be:',
    ofSaving: 'of savings!',
  },
  OnBoardServices: {
    welcomeTitle: 'Welcome',
    title: "Select the service you'd like to use or are already using",
    skip: 'Skip',
  },
  OnBoardSharing: {
    title: 'Start Sharing',
    joinGroup: 'Join a group',
    joinGroupDescription: 'Share subscriptions offered by the community, and share the cost of the service',
    join: 'Join now',
    shareSubscription: 'Share a subscription',
    shareSubscriptionDescription:
      'Create your own group and share the cost of the service with the community',
    create: 'Create your own group',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    welcome: typeof texts;
  }
}
