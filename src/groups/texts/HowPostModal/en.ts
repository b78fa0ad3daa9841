const texts = {
  titleAdmin: 'What happens now?',
  titleJoiner: 'How does it work?',
  button: 'Got it',
  one: {
    admin: {
      title: 'Receive requests',
      description: 'You will be notified whenever someone wants to join your sharing group',
    },
    joiner: {
      title: 'Confirm relationship type',
      description: 'Confirm your relationship to the service subscription Owner',
    },
  },
  two: {
    admin: {
      title: 'Share and save money',
      description: 'Welcome the new joiners and explain to them how to use the service you share',
    },
    joiner: {
      title: 'Send request',
      description: 'Send a request to join a group and enter your payment method',
    },
  },
  three: {
    admin: {
      title: 'Manage notifications',
      description:
        'By accepting the requests you receive, you allow other people to pay their share and join the group',
    },
    joiner: {
      title: 'Private Chat',
      description:
        'If the admin accepts your request, you will be part of the group and you will be able to chat with the other members',
    },
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    HowPostModal: typeof texts;
  }
}
