const texts = {
  ContactsPage: {
    findContacts: 'Find Contacts',
    variantText: 'Mivelo is much more fun if you share with friends and family',
    findGmailFriendsButton: 'Find friends on Gmail',
    findFacebookFriendsButton: 'Find friends on Facebook',
    findContactsFriendsButton: 'Find friends in your Contacts',
    findEmailFriendsButton: 'Invite Friends',
    continue: 'Continue',
    willDoItLater: 'I will do it later',
    noContactsPhone: 'None of your contacts are registered on Mivelo',
    noContactsAvailable: 'You’ve already added and invited all your <strong>{{provider}}</strong> contacts.',
    speedUp: 'Increase your sharing speed by <strong>{{value}}</strong>!',
    sharingProcess: 'Find your friends easily',
    friendsSharing: 'Find out what your friends are sharing!',
    notNow: 'Not now',
    findFriends: 'Find Friends',
    AddMoreFriendsPopup: {
      friendsNotAdded: 'You have not added any friends to your account',
      isItImportant: 'Why it is important:',
    },
  },
  Error: {
    SocialMergeErrors: {
      importContact: "We couldn't load your contacts. Please try again.",
    },
  },
  OnBoardingProviderContacts: {
    google: 'Friends from Google',
    facebook: 'Friends from Facebook',
    phone_book: 'Friends from Contacts',
    invite: 'Invite Friends',
    inviteWithLink: 'Invite with Link',
    allFriends: 'All Your Friends',
    description: {
      inviteVia: 'Invite via',
      noInvite: 'Easily find people you already know.',
      hasInvite: 'Easily find and invite people you already know.',
    },
    inviteAll: {
      title: 'Invite everyone',
      description: 'Invite all your contacts not already on Mivelo',
      dialogDescription:
        'We will send an e-mail to all your <strong>{{provider}} contacts</strong> that aren’t yet registered on Mivelo, to let them know that they can share their services with you.',
      notReversible: '<strong>NB.</strong> This action is not reversible.',
    },
    addAll: {
      title: 'Add everyone',
      description: 'Add all your contacts already registered on Mivelo',
      dialogDescription:
        'Add all your <strong>{{provider}} contacts</strong> that are already registered on Mivelo to share with them.',
    },
    notNow: 'Not now',
    confirm: 'Confirm',
    nobody: 'There are no contacts',
    notFound: 'You have no contact with that name',
  },
  ProviderContacts: {
    contacts: 'Phone',
    contactAdded: 'You’ve added 1 contact from <strong>{{provider}}</strong>.',
    contactsAdded: 'You’ve added {{count}} contacts from <strong>{{provider}}</strong>.',
    contactInvited: 'You’ve invited 1 contact from <strong>{{provider}}</strong>.',
    contactsInvited: 'You’ve invited {{count}} contacts from <strong>{{provider}}</strong>.',
    allContactsAdded: 'You’ve added all your <strong>{{provider}}</strong> contacts.',
    allContactsInvited: 'You’ve invited all your <strong>{{provider}}</strong> contacts.',
    continueConnect: 'Continue to connect with other friends.',
    shareText: 'Hello, I am {{fullname}}. To register and share with me, tap: ',
    alreadyAdded: '{{name}} has been added',
    alreadyInvited: '{{name}} has been invited',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'social/import': typeof texts;
  }
}
