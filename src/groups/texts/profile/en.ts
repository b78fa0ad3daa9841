const texts = {
  Profile: {
    headerTrust: '$$ Verified',
    sendButton: 'Add to Contacts',
    pendingButton: 'Request Sent',
    currentRelationship: 'Current relationship with the user',
    wantsContact: '%% would like to be your contact',
    refuse: 'Decline',
    headerInfo: 'Verified information',
    headerEmail: 'Email address',
    headerPhone: 'Phone number',
    headerLinked: 'Linked accounts',
    headerFacebook: 'Facebook',
    headerGoogle: 'Google',
    yes: 'Yes',
    no: 'No',
    postsShowAll: 'Show all groups',
    noPosts: 'No group at the moment',
    gone: 'This person is no longer on Mivelo',
  },
  UserPost: {
    header: "%%'s Groups",
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'groups/profile': typeof texts;
  }
}
