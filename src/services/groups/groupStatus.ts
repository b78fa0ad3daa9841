/** What a group's status means to whoever looks at it. */
interface StatusRules {
  /** People may ask to join. */
  takesRequests: boolean;
  /** No further share is paid. */
  isClosed: boolean;
  /** Of a new group nobody has looked yet at what it shares. */
  label: 'open' | 'new' | 'closing' | 'closed';
}

const rules = {
  active: { takesRequests: true, isClosed: false, label: 'open' },
  pending: { takesRequests: false, isClosed: false, label: 'new' },
  pending_verification: { takesRequests: false, isClosed: false, label: 'new' },
  /** Serves those who have paid until their periods end. */
  suspended: { takesRequests: false, isClosed: true, label: 'closing' },
  ended: { takesRequests: false, isClosed: true, label: 'closed' },
} satisfies Record<string, StatusRules>;

export type GroupStatus = keyof typeof rules;

/** While the group is being loaded, nothing is known of it. */
const unknown: StatusRules = { takesRequests: false, isClosed: false, label: 'open' };

/** A status that the app has never heard of is one of a closed group. */
export const statusRules = (status: GroupStatus | undefined): StatusRules =>
  status ? (rules[status] ?? rules.ended) : unknown;
