import type { PostDetails } from './Group';

type Slots = Pick<PostDetails, 'totalSlots' | 'freeSlots'>;

/** Ignores the number of free slots if the total is unknown, unless the group is full. */
export const readSlots = ({ totalSlots = 0, freeSlots }: Partial<Slots>): Slots => ({
  totalSlots,
  freeSlots: totalSlots > 0 || freeSlots === 0 ? freeSlots : undefined,
});
