const texts = {
  Share: {
    joinTitle: 'BECOME A JOINER',
    joinDescription: 'Join an already active sharing group',
    joinButton: 'JOIN A GROUP',
    createTitle: 'BECOME AN ADMIN',
    createDescription: 'Share a service you own with others and receive their shares directly on Mivelo',
    createButton: 'CREATE A GROUP',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    OnBoarding: typeof texts;
  }
}
