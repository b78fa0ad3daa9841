/**
 * The signed-in user's status in a group. "inside" and "accepted" both mean that the user was accepted and
 * has to pay; the service uses "accepted" in the lists of the user's groups. "request_submitted" is only set
 * by the app, while a payment is being processed.
 */
export type MembershipStatus =
  | 'owner'
  | 'visitor'
  | 'pending'
  | 'accepted'
  | 'inside'
  | 'confirm'
  | 'joiner'
  | 'suspended'
  | 'ended'
  | 'kicked'
  | 'pending_payment'
  | 'request_submitted';
