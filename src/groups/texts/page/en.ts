const texts = {
  CancelPostRequestDialog: {
    title: 'Cancel Request',
    description: 'By clicking on CONFIRM, you will cancel your participation request for this group',
  },
  ChatPostModal: {
    title: 'Access to the Chat',
    description:
      'You can write in the group chat as soon as you have been accepted into the group.\nPress “JOIN THE GROUP” to send your request.',
    asked: 'You can write in the group chat as soon as you have been accepted into the group.',
    accepted: 'You can write in the group chat as soon as your share is paid.',
    button: 'Got it',
  },
  CustomPostModal: {
    title: 'Custom group',
    description:
      'The details of this post are entirely decided by the admin.\nIf you detect unusual or illicit behavior, report it to the support team',
    button: 'CONTINUE',
  },
  Error: {
    POST_NOT_FOUND: "This group doesn't exist any more",
    RatingPopup: {
      empty: 'Choose stars for each question first',
      send: "We couldn't save your review. Please try again.",
    },
  },
  HeaderPost: {
    title: 'Admin',
    chat: 'Group chat',
    settings: 'Group settings',
    more: 'More',
  },
  HowPostModal: {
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
          'Once the admin accepts you and your share is paid, you are in the group and can chat with the other members',
      },
    },
  },
  InvitedUserLanding: {
    title: '{{fullname}} has invited you to their group',
    shareMonthly: 'Share the monthly cost of',
    monthly: 'A Month',
    freeSlot: 'Free Slots',
    outOfFive: '<h1>{{free}}</h1> of {{total}}',
    vaultlet: 'Vaultlet',
    accessInformation: 'Saved access information',
    members: 'Members: {{count}}',
    signUp: 'Sign up and join the group',
    full: 'This group has no free slots left',
    signUpOnly: 'Sign up',
    findAnother: 'Sign up and find another',
    howItWorks: 'See how it works',
    invalidLink: 'Invalid invitation link',
  },
  Post: {
    infoBox: {
      attention: 'Attention!',
      body: 'Mivelo is closing in your country. Payments will soon stop, and your groups close 25 days after their last payment.',
      link: 'Read what happens now',
    },
    friendTitle: 'Friends',
    familyTitle: 'Family',
    rommateTitle: 'Same household',
    teammateTitle: 'Work team',
    groupMembers: 'Group Members',
    headerSpots: 'Free slots',
    headerSpotsAdmin: 'Members',
    aboutGroups: 'Questions about groups',
    helpHowAdmin: 'What happens now?',
    helpHowJoiner: 'What happens now?',
    buttonCancelSuspension: 'Reactivate the group',
    buttonConfirm: 'Confirm the payment',
    buttonInReview: 'Verifying the group',
    buttonJoin: 'Join the group',
    buttonJoined: 'Open the chat',
    buttonKicked: 'Removed from the group',
    buttonOwned: 'Share the group',
    buttonPay: 'Go to payment',
    buttonPayFull: 'The group is full',
    buttonPaySummary: 'Pay your share',
    buttonPending: 'Request sent',
    buttonRenew: 'Renew your share',
    buttonSubmitted: 'Payment in progress',
    buttonSuspended: 'Suspended',
    buttonUnsubscribable: 'Closed to new members',
    buttonVaultlet: 'See the credentials',
  },
  PostAcceptedCompleteModal: {
    title: 'There are no free slots left',
    description: {
      body: "We are sorry to inform you that the group is full.\nYour request to join was accepted but the last available slot was taken by another participant who sent a payment before you.\n\n\n&&\n\n1. Search for another sharing group and send your request to join\n\n2. Don't forget to send the payment immediately so as not to lose your slot in the group!",
      footer: 'What to do next?',
    },
    button: 'Find another group',
  },
  PostAdminPanel: {
    info: 'Admin Info',
    activity: 'Admin Activity',
    admin: 'Admin: &&',
    badge: 'Admin',
    badgeBoyDescription: 'There are already && people sharing && on Mivelo!',
    email: 'Email verified',
    cellphone: 'Phone verified',
    document: 'Document verified',
    cellphoneMissing: 'Phone not verified',
    documentMissing: 'Document not verified',
    trustTooltipTitle: 'Trust',
    trustTooltipDescription:
      "The Trust level represents the trustworthiness of this group's admin.\n\nThis number increases when users verify their data and maintain good behavior on Mivelo.",
    editRating: 'Change your rating',
    postCreated: {
      key: 'Active groups:',
      single: '&& group',
      multiple: '&& groups',
    },
    postCreatedFirstPerson: {
      single: '&& group',
      multiple: '&& groups',
    },
    lastSession: {
      key: 'Last access:',
      online: 'Online',
      minutesAgo: 'A few minutes ago',
      today: 'Today',
      lastDays: 'A few days ago',
      last30Days: 'A few weeks ago',
      offline: 'Some months ago',
    },
    chatResponseTime: {
      key: 'Response time:',
      noValue: 'Not available',
      minute: 'Less than 1 minute',
      '15minutes': 'Within 15 minutes',
      '30minutes': 'Within 30 minutes',
      hour: 'Within 1 hour',
      '6Hours': 'Within a few hours',
      day: 'Within 1 day',
      '7day': 'Within a few days',
      sleep: 'More than 7 days',
    },
  },
  PostEditCover: {
    title: 'Choose the cover',
    description: 'Select an image that represents the service you share',
    upload: 'Upload image',
    confirm: 'Confirm',
    cancel: 'Cancel',
    cover: 'Cover {{number}}',
  },
  PostEditTitle: {
    title: 'Change the group name',
    description:
      'All family groups can now customise the title to show the joiners the service being shared.',
    placeholder: 'Post Title',
    save: 'Save',
    skip: 'skip',
  },
  PostHeader: {
    annual: 'Yearly',
    monthly: 'Monthly',
    nextPayment: 'Next payment',
    created: 'Group created on',
    badgeShield: {
      inside: "Protected payment: if the service doesn't work, ask for your money back",
      visitor: 'You pay only once the admin accepts you, and the payment is protected',
      calendar: 'You will have access to the product/service:\n&&',
    },
  },
  PostOldJoinerModal: {
    title: 'Welcome back!',
    description: {
      body: 'You have been a member of this group before.\n\n&&',
      footer: "To come back, send the admin a new request. You pay only once it's accepted.",
    },
    button: 'Join again',
  },
  PostRequestsBanner: {
    title: 'You have pending requests for this group!',
    button: 'See all',
  },
  QuitPostDialog: {
    title: 'Confirm you want to leave the group',
    description:
      'By confirming, you can continue to use\nthe service until &&, then you will leave\nthe group permanently and no fee will be charged\n\nNote: if you are entitled to a refund, you can request it by && with “Request refund” beside the payment in your wallet',
    late: {
      title: 'Confirm you want to leave the group',
      description:
        'By confirming, you can continue to use\nthe service until &&, then you will leave\nthe group permanently and no fee will be charged',
    },
    expired: {
      title: 'Confirm you want to leave the group',
      description:
        'Your last share expired on &&\n\nBy confirming, you will leave the group at once and no fee will be charged',
    },
  },
  RatingBanner: {
    ratingTitle: 'How is it going in this group?',
    ratingBannerButton: 'Rate',
  },
  RatingPopup: {
    leaveReview: 'Leave a review',
    editRatingHeader: 'Your review',
    overallRating: 'Overall rating',
    speedRating: 'Does the admin answer quickly?',
    kindnessRating: 'Is the admin friendly?',
    communicationRating: 'Is the group run well?',
    editRatingButton: 'Update',
    sendRating: 'Send',
  },
  RelationshipModal: {
    title: 'Relationship',
    description: 'Select the relationship you have with the user',
    button: 'Send',
  },
  Success: {
    thankyouMessage: 'Thanks for your answer!',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'groups/page': typeof texts;
  }
}
