const texts = {
  FullNetwork: {
    back: 'Earlier services',
    forward: 'More services',
    categories: 'Categories',
    empty: 'There are no groups here yet',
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
