const texts = {
  ContactSearchField: {
    find: 'Find',
  },
  PostAdminPanel: {
    trust: 'Trust:',
  },
  Profile: {
    headerTrustV2: '{{trust}}% Reliability',
  },
  Request: {
    accept: 'Accept',
    refuse: 'Cancel',
    dismiss: 'Remove notification',
  },
  RequestAcceptedModal: {
    title: 'Request successfully accepted',
    description:
      'A new member will appear in your group as soon as the share is paid.\n\nThe chat is the place to say hello and explain how the service works.',
    button: 'Go to Chat',
  },
  Requests: {
    empty: 'No request found',
  },
  ShareSocial: {
    postV2: 'Join my group to share together the price of {{title}}',
    network: 'Share on {{network}}',
    copy: 'Copy the link',
    more: 'Other ways to share',
  },
  UserAvatarStrip: {
    seeAll: 'See all',
  },
  UserRow: {
    profile: "{{name}}'s profile",
    accept: 'Accept {{name}}',
    contact: 'Message {{name}}',
    add: 'Add {{name}}',
    choose: 'Choose {{name}}',
    invite: 'Invite {{name}}',
    invited: '{{name}} is invited',
    remove: 'Remove {{name}}',
  },
  UserVerifiedBadge: {
    verified: 'This user has successfully verified an identity document',
    verifiedCurrentUser: 'You have successfully verified an identity document',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'i18n/people': typeof texts;
  }
}
