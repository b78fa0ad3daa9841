import { useConfigurations } from '@/kit/data/userHooks';
import type { PostDetails } from '@/services/groups/Group';
import { type PaidPeriod, paidPeriod } from '@/services/groups/paidPeriod';
import { useIsPublic } from '../useIsPublic';

/** How often a group's price is paid. Guests are shown nothing that is paid once. */
export function usePaidPeriod(group: Pick<PostDetails, 'id' | 'frequency'>): PaidPeriod {
  const { data: configurations } = useConfigurations({ suspense: false }, !useIsPublic());
  return paidPeriod(group, configurations);
}
