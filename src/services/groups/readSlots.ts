import type { PostDetails } from './Group';

type Slots = Pick<PostDetails, 'totalSlots' | 'freeSlots'>;

/** Where nobody knows how many slots there are, nobody can tell how many are free or taken; a full group is full all the same. */
export const readSlots = ({ totalSlots = 0, freeSlots }: Partial<Slots>): Slots => ({
  totalSlots,
  freeSlots: totalSlots > 0 || freeSlots === 0 ? freeSlots : undefined,
});
