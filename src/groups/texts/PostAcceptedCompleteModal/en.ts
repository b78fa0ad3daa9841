const texts = {
  title: 'There are no free slots left',
  description: {
    body: "We are sorry to inform you that the group is full.\nYour request to join was accepted but the last available slot was taken by another participant who sent a payment before you.\n\n\n&&\n\n1. Search for another sharing group and send your request to join\n\n2. Don't forget to send the payment immediately so as not to lose your slot in the group!",
    footer: 'What to do next?',
  },
  button: 'Find another group',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PostAcceptedCompleteModal: typeof texts;
  }
}
