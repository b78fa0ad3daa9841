import { address } from '@/lib/address';
import { invalidate } from '../sharedCache';

/** Where the network service lists groups, the search first. */
export const GROUP_LISTS = [
  '/carousel/search',
  '/carousel/byServiceLikes',
  '/carousel/byFriends',
  '/carousel/byCategories',
] as const;

/** The same for guests. */
export const PUBLIC_GROUP_LISTS = ['/carousel/publicSearch', '/carousel/publicByCategories'] as const;

/** The user's own groups, and what is said of their credentials. */
const OWN_LISTS = ['/joined', '/pending', '/mines', '/sharing/secrets/getStatus'] as const;

/** What may have happened to groups that the user runs, belongs to or has asked to join. */
export const ownGroupsChanged = () => invalidate(...OWN_LISTS);

/** How stores and data hooks know a group. */
export const groupPath = (id: number | string) => address`/sharingPost/${id}`;

/** After news of one of them. */
export const invalidateOwnGroup = (id: number | string) => invalidate(...OWN_LISTS, groupPath(id));

/**
 * After whatever changes a group or the user's place in one: every list of groups loads anew when it is next shown, and the
 * user's record, which counts the groups and rises in trust with them.
 */
export const invalidateGroupLists = () =>
  invalidate(
    '/getUserInfo',
    ...OWN_LISTS,
    '/getUserActivePosts',
    ...GROUP_LISTS,
    '/carousel/networkMultiSearch',
  );
