/**
 * English texts for the user's own groups: the pending, joined and created lists, and the cards in
 * them. The Spanish and Italian files must have the same keys. In `GroupCard`, plain `status` is
 * the caption and the `status_` variants are its values. `leaving`, `willClose` and `closed` end
 * in "on", so they only read well with a date after them.
 */
export default {
  NavBar: {
    items: {
      groups: 'Groups',
    },
  },
  Group: {
    pending: {
      title: 'Pending',
      noResult: "You haven't sent any request to join",
    },
    joined: {
      title: 'Joined',
      noResult: "You're not joining any group",
    },
    created: {
      title: 'Created',
      noResult: "You haven't created any group",
    },
  },
  GroupCard: {
    unnamed: 'Sharing group',
    monthly: 'MONTHLY',
    earning: "YOU'LL GET MONTHLY",
    earning_annual: "YOU'LL GET YEARLY",
    renewal: 'Renewal',
    automatic: 'Automatic',
    manual: 'Manual',
    status: 'Status',
    status_participating: 'Participating',
    status_leaving: "You'll leave shortly",
    status_closing: 'Group closing',
    status_pending: 'Pending request',
    status_active: 'Active group',
    status_verify: 'Verifying the group',
    status_closed: 'Group closed',
    nextRenewal: 'Next renewal',
    leaving: "You'll leave on",
    joiners: 'Joiners',
    joinersDescription: 'out of',
    visibility: 'Visibility',
    public: 'Public',
    private: 'Private',
    willClose: 'Will be closed on',
    closed: 'Closed on',
  },
  PostCard: {
    Label: {
      accepted: 'Accepted',
      full: 'Full',
      pendingPayment: 'Pending payment',
    },
  },
};
