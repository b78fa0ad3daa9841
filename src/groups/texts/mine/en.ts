const texts = {
  PostCard: {
    UserVerifiedBadge: {
      verified: 'This user has successfully verified an identity document',
      verifiedCurrentUser: 'You have successfully verified an identity document',
    },
    PostPrice: {
      monthly: {
        priceWithPromo: 'this month',
        priceWithoutPromo: 'per month',
      },
      annual: {
        priceWithPromo: 'this year',
        priceWithoutPromo: 'per year',
      },
    },
    Vaultlet: {
      default: {
        MISSING: 'Missing login details',
        UNKNOWN: 'Login details saved',
        VALID: 'Login details confirmed',
        WRONG: 'Incorrect login details',
      },
      spotify: {
        MISSING: 'Address not saved',
        UNKNOWN: 'Address saved',
        VALID: 'Address confirmed',
        WRONG: 'Incorrect address',
      },
    },
    Label: {
      pendingPayment: 'Pending payment',
      suspended: 'Suspended',
      full: 'Full',
      pending: 'Pending',
      pendingRequests: 'Pending requests',
      accepted: 'Accepted',
      custom: 'Custom',
      ended: 'Terminated',
    },
    ratingTooltip: 'The level of satisfaction expressed by the joiners of this admin',
    createdAt: 'Created at:',
    trust: 'Trust:',
    rating: 'Rating:',
    ratingNotPresent: 'Not available',
    freeSlot: 'free slot',
    freeSlots: 'free slots',
    postVisibilityTitle: 'Visibility:',
    postVisibilityPublic: 'Public',
    postVisibilityPrivate: 'Private',
    activeUser: 'active member',
    activeUsers: 'active members',
    manualRenew: 'Manual renewal',
    automaticRenew: 'Automatic renewal',
    leaving: "You'll leave on:",
    paymentSentDate: 'Last payment:',
  },
  SharingCreated: {
    empty: 'You have not created any groups',
  },
  SharingJoined: {
    empty: "You haven't joined any group yet",
  },
  SharingPending: {
    empty: "You haven't sent any requests",
  },
  Sharings: {
    pending: 'Pending',
    joined: 'Joined',
    created: 'Created',
    experiences: 'Experiences',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'groups/mine': typeof texts;
  }
}
