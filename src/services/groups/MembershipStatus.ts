/**
 * How the signed-in user stands to a group. "inside" was accepted and has still to pay; "accepted" says the same in the
 * user's own lists. The app alone sets "request_submitted", while a payment is being processed.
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
