const texts = {
  DeletePostDialog: {
    empty: {
      title: 'Close Group',
      description: 'Are you sure you want to close your sharing group?',
    },
    full: {
      title: 'Suspend Group',
      description:
        'Before continuing, please be aware that you must allow users who join your group to access the shared service up to &&\n\nAfter that, each joiner will be removed and the group will be automatically shut down\n\n&&\nIf the joiners experience issues while using the service, they are entitled to a refund',
      remember: 'Remember!',
      lastShare: 'the end of their last share',
    },
  },
  EditPostModal: {
    title: 'Group settings',
    cover: 'Change the cover',
    availabilityTitle: 'Maximum number of participants',
    availabilityPlaceholder: 'Choose a number',
    slotsKept: "Members and people you've accepted keep their slots",
    visibilityTitle: 'Group visibility',
    visibilityPublicTitle: 'Public',
    visibilityPrivateTitle: 'Private',
    buttonConfirm: 'Confirm',
    buttonDelete: 'Close Group',
    migrate: 'Migrate',
  },
  KickDialog: {
    title: 'Remove Joiner',
    description:
      'Note: if you continue, this user will be removed from your group after the validity of the last share they sent has expired &&',
    expired: {
      title: 'Remove Joiner',
      description:
        'Note: the last share of this user expired on &&. If you continue, they will be removed from your group at once',
    },
  },
  MigrateNetflix: {
    title: 'Migrate Netflix',
    Details: {
      description:
        'We are renewing Netflix groups! There have been some important changes, so to ensure the best experience for admins and joiners, we offer the possibility to migrate to the new sharing options!',
      list: {
        title: 'Just 3 simple steps',
        description_1: "Click on 'Continue'",
        description_2: 'Select the new plan that best suits your needs',
        description_3: 'Select the joiners you want to keep from your current Netflix group',
      },
    },
    SelectPlan: {
      title: 'Select a plan',
      description: 'Select the plan that best suits your needs',
      maxUser: 'Up to {{totalSlots}} users',
      maxUserForOne: 'Up to {{totalSlots}} user',
      month: 'month',
      duration: { MONTHLY: 'Monthly subscription', ANNUAL: 'Annual subscription' },
    },
    Joiners: {
      description: 'Select joiners',
      chosen:
        "Slots taken: {{members}}/{{totalSlots}}. Whoever you don't choose loses their slot in the group.",
      button: 'Migrate',
    },
    LeaveOut: {
      title: 'Leave someone out?',
      description: "Whoever doesn't move to the new plan loses their slot in the group:\n&&",
    },
    Success: {
      title: 'Post migrated successfully!',
      description:
        "You will find your group in the 'Created' section with the selected joiners, along with the new price and the renewal date of the previous group.",
      button: 'Go to the group',
    },
  },
  PostMembers: {
    admin: 'Admin',
    expired: 'Share expired on &&',
    expires: 'Expires on &&',
    joinerSince: 'Member since &&',
    rememberPayment: 'Request payment',
    willExpire: 'Will be removed on &&',
    youWillExpire: 'You will be removed on &&',
  },
  PostMoreModal: {
    title: 'More Actions',
    invite: 'Invite to join',
    editRating: 'Edit Rating',
    askRefund: 'Ask for refund',
    cancelRefund: 'Cancel refund',
    quit: 'Leave the group',
    cancel: 'Cancel your request',
  },
  PostRequestsModal: {
    title: 'Your requests',
    description: 'Here you can see the requests received for your sharing group',
  },
  RememberPaymentModal: {
    title: 'Payment requested',
    description:
      "We sent an email to urge the joiner to pay\n\nIf they don't pay a share within 48 hours, we suggest you remove them with the X next to their name",
    button: 'Got it',
  },
  SharePostModal: {
    title: 'Invite someone to join',
    inviteVia: 'Invite via',
    inviteFriends: 'Invite friends on Mivelo',
    findFriends: 'Find your Friends',
    search: 'Search by name',
  },
  SharePostsModal: {
    title: 'Find more joiners',
    description:
      'Share this invitation link on Facebook or WhatsApp to drastically increase the chance of finding new joiners right away',
    quoteForOne:
      "I'm sharing && on Mivelo!\n\nJoin my group to get && for just && monthly.\nI still have && free slot, hurry, don't wait any longer!",
    quote:
      "I'm sharing && on Mivelo!\n\nJoin my group to get && for just && monthly.\nI still have && free slots, hurry, don't wait any longer!",
    slots: '&&/&& slots available',
    button: { later: 'Later' },
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'groups/members': typeof texts;
  }
}
