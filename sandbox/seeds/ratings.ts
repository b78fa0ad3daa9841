import type { Group, Membership } from './groups.ts';
import { UNRELIABLE } from './personIds.ts';

/** Rating of a group's owner by a member, with 0 to 5 stars. */
interface OwnerRating {
  ownerId: number;
  raterId: number;
  groupId: number;
  speed: number;
  kindness: number;
  communication: number;
}

/** Ratings by two thirds of the members, mostly good. */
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
