import type { PostDetails } from '@/services/groups/Group';
import { type PaidPeriod, paidPeriod } from '@/services/groups/paidPeriod';
import { UserStore } from '@/stores/UserStore';

/** How often the price of a group is paid. */
export const periodOf = (group: Pick<PostDetails, 'id' | 'frequency'>): PaidPeriod =>
  paidPeriod(group, UserStore.configurations);
