const texts = {
  Tutorial: {
    buttonBack: 'Go back',
    buttonNext: 'Continue',
    createNetflixTitle: 'Choose your service',
    createNetflixContent: 'Do you pay for one of these? Share it, and your members pay their part.',
    createCustomTitle: 'Something else?',
    createCustomContent: 'Whatever else you pay for can be shared too, if its provider allows it.',
    networkTitle: 'Welcome to the Network',
    networkContent:
      'Each card represents a sharing group created by another user of Mivelo.\nClick on it to see the details',
    postJoinTitle: 'Sharing Group',
    postJoinContent:
      'From here you can see all the sharing group details.\nClick on the button to send to the admin a request to join',
    vaultletPostRow: {
      title: {
        admin: 'Vaultlet',
        joiner: 'Vaultlet',
      },
      content: {
        admin: "It's the safe place where you can securely store the service credentials",
        joiner:
          "It's the safe place where you can see the credentials of the service, once the admin gives you access to it",
      },
    },
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'ui/tour': typeof texts;
  }
}
