const texts = {
  Referral: {
    title: 'Spread the word and earn up to <1>{{amount}}</1>',
    description:
      "You'll receive <1>{{amount}}</1> for every person who uses your code to sign up and joins a sharing group!",
    code: 'Your code',
    invite: 'Invite',
    steps: 'It takes just 3 simple steps',
    Share: {
      quote:
        'Hello! Did you know I am saving more than 80% on Netflix, Disney+, and Now TV simply by sharing them on Mivelo?\n\nUse the code {{code}} to signup to Mivelo and receive a discount of {{amount}}',
    },
    Tutorial: {
      0: 'Send the code to your friends',
      50: 'They receive {{price}} to spend in Mivelo',
      100: 'You receive {{price}} for each person who uses your code and becomes a joiner of a sharing group',
    },
  },
  ReferralShareModal: {
    title: 'Share your code',
    description: 'Click on one of the following buttons to copy',
    options: {
      link: {
        title: 'Invite friends using a link',
        description: 'In an automatic format for your social networks.',
      },
      code: {
        title: 'Invite friends using a code',
        description: 'In a textual format that is easier to pass on.',
      },
    },
    termsOfUse:
      "Your participation implies you've accepted the <1>Terms and Conditions</1> of this promotion.",
  },
  ReferralInvitations: {
    invite: 'People invited <1>({{invites}})</1>',
    emptyText: 'You will see the people you invited, here',
  },
  ReferralEarnings: {
    earned: 'Earnt',
    pending: 'Future earnings',
    help: {
      title: 'What is this?',
      what: 'Future earnings are the credit that you unlock each time somebody signs up with your code and joins a group.',
      when: 'They are yours once that person has stayed in the group for more than 25 days without asking for a refund.',
      more: 'You will find more in the <1>terms and conditions</1> of the promotion.',
    },
  },
  ReferralLeaderboard: {
    title: 'Ranking',
    YEARLY: 'Yearly',
    MONTHLY: 'Monthly',
    WEEKLY: 'Weekly',
    empty: 'Nobody has earnt anything yet. Be the first!',
  },
  ReferralActivated: {
    EARNED: 'made you earn {{amount}}',
    REDEEMABLE: 'will make you earn {{amount}} in {{days}} days',
    tomorrow: 'will make you earn {{amount}} in 1 day',
    today: 'will make you earn {{amount}} today',
    PENDING: 'has registered but has not joined a group yet',
    REFUNDED: 'joined a group but then left it',
    find: 'Find',
    nobody: 'Nobody has signed up with your code yet',
    notFound: 'Nobody of that name has signed up with your code',
  },
  ReferralWelcomeModal: {
    title: 'Spread the word and earn money!',
    description: 'Earn {{amount}} for each friend that registers with your code and starts sharing',
    button: 'Invite',
    leaderboard: {
      title: 'Spread the word and earn {{amount}} in withdrawable money for each friend who starts sharing',
      description: '{{leader}} is in 1st place! The user has already earnt {{amount}}.',
    },
  },
  ReferralJoinerWelcomeModal: {
    title0: 'Congratulations!',
    title1: 'You earnt a voucher for',
    description:
      'Remember to thank <strong>{{fullName}}</strong> for having invited you. The voucher will be applied automatically to your first payment.',
    button: 'Continue',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'promo/referral': typeof texts;
  }
}
