import { urlPath } from '@/lib/urls';
import { invalidate } from '../sharedCache';

export const GROUP_LISTS = [
  '/carousel/search',
  '/carousel/byServiceLikes',
  '/carousel/byFriends',
  '/carousel/byCategories',
] as const;

export const PUBLIC_GROUP_LISTS = ['/carousel/publicSearch', '/carousel/publicByCategories'] as const;

const OWN_LISTS = ['/joined', '/pending', '/mines', '/sharing/secrets/getStatus'] as const;

export const invalidateOwnGroups = () => invalidate(...OWN_LISTS);

export const groupPath = (id: number | string) => urlPath`/sharingPost/${id}`;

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
