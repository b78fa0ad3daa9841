const texts = {
  ContactNetwork: {
    Header: {
      trust: 'Trust: &&',
      title: 'Start creating a sharing group',
      servicePlaceholder: 'Choose the service you want to share',
      button: 'Create Group',
    },
  },
  FullNetwork: {
    back: 'Earlier services',
    forward: 'More services',
    categories: 'Categories',
    empty: 'There are no groups here yet',
    posts: 'All groups',
  },
  Home: {
    contactNetwork: "My Contacts' Groups",
    fullNetwork: 'Network',
  },
  OnBoarding: {
    Share: {
      joinTitle: 'BECOME A JOINER',
      joinDescription: 'Join an already active sharing group',
      joinButton: 'JOIN A GROUP',
      createTitle: 'BECOME AN ADMIN',
      createDescription: 'Share a service you own with others and receive their shares directly on Mivelo',
      createButton: 'CREATE A GROUP',
    },
  },
  PostCardCreateGroup: {
    line1: '&& has been searched more than && times!',
    line2: 'Fill your group in less than && minutes',
    line2f4u: 'Create a group and access the promo &&',
    f4u: '“Free for you”',
    button: 'Create Group',
  },
  Search: {
    title: 'Enter the name of a shared service you would like to find in the search field',
    empty: 'No group found. Try another name.',
  },
  ServiceNetwork: {
    allPlans: 'All Plans',
    plans: 'Plans',
    plansPlaceholder: 'Select a plan',
    custom: 'Custom Groups',
  },
  Services: {
    custom: 'Discover More',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'groups/home': typeof texts;
  }
}
