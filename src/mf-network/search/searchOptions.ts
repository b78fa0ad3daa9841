/** What groups can be sorted by, the first unless somebody chooses. */
export const SORT_PROPS = ['admin.trust', 'admin.ratings', 'createdAt'] as const;
export type SortProp = (typeof SORT_PROPS)[number];

/** What groups can be asked to meet. */
export const SEARCH_FILTERS = [
  'identity_verified',
  'validated_credentials',
  'online_now',
  'today_last_access',
  'six_month_member',
  'one_slot_available',
] as const;
export type SearchFilter = (typeof SEARCH_FILTERS)[number];

/** Where people are looked for: one at a time. */
export const PEOPLE_RELATIONS = ['phone_book', 'platform_users', 'contacts'] as const;
export type PeopleRelation = (typeof PEOPLE_RELATIONS)[number];

/** Those of the allowed values that an address names, in its order. */
export const allowedValues = <Value extends string>(
  named: readonly string[],
  allowed: readonly Value[],
): Value[] => named.filter((one): one is Value => allowed.includes(one as Value));
