import { address } from '@/lib/address';
import { invalidate } from '../sharedCache';

/** Paths of the network service's lists of groups. */
export const GROUP_LISTS = [
  '/carousel/search',
  '/carousel/byServiceLikes',
  '/carousel/byFriends',
  '/carousel/byCategories',
] as const;

/** The same lists for guests. */
export const PUBLIC_GROUP_LISTS = ['/carousel/publicSearch', '/carousel/publicByCategories'] as const;

/** The user's own groups, and the state of their credentials. */
const OWN_LISTS = ['/joined', '/pending', '/mines', '/sharing/secrets/getStatus'] as const;

/** Reloads the lists of the user's own groups. */
export const ownGroupsChanged = () => invalidate(...OWN_LISTS);

/** Path of a group's data, as used by `invalidate`. */
export const groupPath = (id: number | string) => address`/sharingPost/${id}`;

/** Reloads one of the user's own groups, and the lists of them. */
export const invalidateOwnGroup = (id: number | string) => invalidate(...OWN_LISTS, groupPath(id));

/**
 * Reloads all lists of groups after a change to a group or to the user's membership. Also reloads the user's
 * record, which has the number of groups and the trust level.
 */
export const invalidateGroupLists = () =>
  invalidate(
    '/getUserInfo',
    ...OWN_LISTS,
    '/getUserActivePosts',
    ...GROUP_LISTS,
    '/carousel/networkMultiSearch',
  );
