const texts = {
  title: '{{fullname}} has invited you to his group',
  shareMonthly: 'Share the monthly cost of',
  monthly: 'A Month',
  freeSlot: 'Free Slots',
  outOfFive: '<h1>{{free}}</h1> of {{total}}',
  vaultlet: 'Vaultlet',
  accessInformation: 'Saved access information',
  members: 'Members: {{count}}',
  signUp: 'Sign up and join the group',
  howItWorks: 'See how it works',
  invalidLink: 'Invalid invitation link',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    InvitedUserLanding: typeof texts;
  }
}
