/** Where the network service lists groups, the search first. */
export const GROUP_LISTS = [
  '/carousel/search',
  '/carousel/byServiceLikes',
  '/carousel/byFriends',
  '/carousel/byCategories',
] as const;

/** The same for guests. */
export const PUBLIC_GROUP_LISTS = ['/carousel/publicSearch', '/carousel/publicByCategories'] as const;
