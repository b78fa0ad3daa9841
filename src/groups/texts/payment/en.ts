const texts = {
  QuotaSentModal: {
    title0: 'You are in!',
    description0: 'Your share is paid. Say hello to the admin in the group chat.',
    title1: 'Get access',
    description1: 'The admin shares the access with you, in the group or in the chat.',
    title2: 'Something not working?',
    description2: "Write to the admin first. If that doesn't help, you can ask for a refund.",
    button: 'Next',
    buttonEnd: 'Go to Chat',
  },
  RenewSentModal: {
    title: 'Share renewed!',
    description: 'You have successfully renewed your participation for &&, owned by &&',
    button: 'Got it',
  },
  ShareRefusedModal: {
    title: "Your share isn't paid",
    description: '&&\n\nNothing was charged for &&.',
    titleUnknown: "We don't know whether your share is paid",
    unknown: "We can't find your payment for &&. Check your payment history before you try again.",
    button: 'Try again',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'groups/payment': typeof texts;
  }
}
