import type { Group, Membership } from './groups.ts';
import { UNRELIABLE } from './personIds.ts';

/** What a member thinks of the owner of a group, in stars from 0 to 5. */
interface OwnerRating {
  ownerId: number;
  raterId: number;
  groupId: number;
  speed: number;
  kindness: number;
  communication: number;
}

/** Members of some groups have given their owner stars, mostly many. */
export const ratingsOf = (groups: Group[], memberships: Membership[]): OwnerRating[] =>
  memberships
    .filter(({ id, status, joinedAt }) => status === 'joiner' && joinedAt && id % 3 !== 2)
    .map(({ id, groupId, accountId }) => {
      const ownerId = groups.find((group) => group.id === groupId)?.ownerId ?? 0;
      const stars = ownerId === UNRELIABLE ? 1.5 : ([5, 4, 5, 5, 3, 4, 5][id % 7] ?? 5);
      return {
        ownerId,
        raterId: accountId,
        groupId,
        speed: stars,
        kindness: Math.min(5, stars + 0.5),
        communication: stars,
      };
    });
