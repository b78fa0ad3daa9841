import type { OwnPost } from './Group';

/**
 * Whether the user has paid a share of the group. Each further one is a renewal, even after leaving the group
 * and asking to join again.
 */
export const hasPaidBefore = ({ status, lastPayment }: OwnPost['me']): boolean =>
  Boolean(lastPayment) ||
  ['joiner', 'pending_payment', 'suspended', 'ended', 'kicked'].includes(status ?? '');
