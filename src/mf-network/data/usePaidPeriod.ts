import { useConfigurations } from '@/kit/data/userHooks';
import type { PostDetails } from '@/services/groups/Group';
import { type PaidPeriod, paidPeriod } from '@/services/groups/paidPeriod';
import { useIsPublic } from '../useIsPublic';

/** Billing period of a group. Never "once" for guests. */
export function usePaidPeriod(group: Pick<PostDetails, 'id' | 'frequency'>): PaidPeriod {
  const { data: configurations } = useConfigurations({ suspense: false }, !useIsPublic());
  return paidPeriod(group, configurations);
}
