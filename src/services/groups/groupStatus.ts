interface StatusRules {
  takesRequests: boolean;
  /** Whether members no longer pay for further periods. */
  isClosed: boolean;
  /** "new" means that the group hasn't been reviewed yet. */
  label: 'open' | 'new' | 'closing' | 'closed';
}

const rulesByStatus = {
  active: { takesRequests: true, isClosed: false, label: 'open' },
  pending: { takesRequests: false, isClosed: false, label: 'new' },
  pending_verification: { takesRequests: false, isClosed: false, label: 'new' },
  /** Members keep access until the end of the period that they have paid. */
  suspended: { takesRequests: false, isClosed: true, label: 'closing' },
  ended: { takesRequests: false, isClosed: true, label: 'closed' },
} satisfies Record<string, StatusRules>;

export type GroupStatus = keyof typeof rulesByStatus;

/** Used while the group is loading. */
const rulesWhileLoading: StatusRules = { takesRequests: false, isClosed: false, label: 'open' };

/** An unknown status counts as "ended". */
export const statusRules = (status: GroupStatus | undefined): StatusRules =>
  status ? (rulesByStatus[status] ?? rulesByStatus.ended) : rulesWhileLoading;
