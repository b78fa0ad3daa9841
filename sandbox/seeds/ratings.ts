import type { Group, Membership } from './groups.ts';

/** Members of some groups have given their owner stars, mostly many. */
export const ratingsOf = (groups: Group[], memberships: Membership[]) =>
  memberships
    .filter(({ id, status }) => status === 'joiner' && id % 3 !== 2)
    .map(({ id, groupId, accountId }) => ({
      ownerId: groups.find((group) => group.id === groupId)?.ownerId ?? 0,
      raterId: accountId,
      stars: [5, 4, 5, 5, 3, 4, 5][id % 7] ?? 5,
    }));
