import type { PostDetails } from '@/services/groups/Group';
import { type PaidPeriod, paidPeriod } from '@/services/groups/paidPeriod';
import { UserStore } from '@/stores/UserStore';

export const periodOf = (group: Pick<PostDetails, 'id' | 'frequency'>): PaidPeriod =>
  paidPeriod(group, UserStore.configurations);
