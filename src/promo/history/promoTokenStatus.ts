/** States by which the promotion history can be filtered, in the order of the tabs. */
export const PromoTokenStatus = {
  FREE_MONTHS: {
    ALL: 'all',
    PENDING: 'pending',
    PROGRESS: 'progress',
    PAUSED: 'paused',
    REDEEM: 'redeem',
    INVALID: 'invalid',
  },
  REFERRAL: {
    ALL: 'all',
    PENDING: 'pending',
    ACTIVE: 'active',
    USED: 'used',
    REFUND_PENDING: 'refund_pending',
    REFUNDED: 'refunded',
    REFUND_FAILED: 'refund_failed',
    INVALID: 'invalid',
  },
} as const;

type ValueOf<Group> = Group extends unknown ? Group[keyof Group] : never;
export type PromoTokenStatus = ValueOf<ValueOf<typeof PromoTokenStatus>>;
