/** What a promotion's history can be narrowed to, in the order of its tabs; "all" stands for everything. */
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
/** A state of a token. */
export type PromoTokenStatus = ValueOf<ValueOf<typeof PromoTokenStatus>>;
