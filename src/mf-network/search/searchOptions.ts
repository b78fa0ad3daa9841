/** Sort options for groups. The first one is the default. */
export const SORT_PROPS = ['admin.trust', 'admin.ratings', 'createdAt'] as const;
export type SortProp = (typeof SORT_PROPS)[number];

export const SEARCH_FILTERS = [
  'identity_verified',
  'validated_credentials',
  'online_now',
  'today_last_access',
  'six_month_member',
  'one_slot_available',
] as const;
export type SearchFilter = (typeof SEARCH_FILTERS)[number];

/** Filters for people. Only one applies at a time. */
export const PEOPLE_RELATIONS = ['phone_book', 'platform_users', 'contacts'] as const;
export type PeopleRelation = (typeof PEOPLE_RELATIONS)[number];

/** Filters the values of a query parameter by the allowed ones. */
export const allowedValues = <Value extends string>(
  values: readonly string[],
  allowed: readonly Value[],
): Value[] => values.filter((one): one is Value => allowed.includes(one as Value));
