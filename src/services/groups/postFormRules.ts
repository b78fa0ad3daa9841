export const RELATION_KINDS = ['ROOMMATE', 'FAMILY', 'FRIEND', 'TEAMMATE'] as const;
export type RelationKind = (typeof RELATION_KINDS)[number];
export type Timeframe = 'monthly' | 'annual';

/** Maximum number of slots for members, unless the plan has its own. */
export const MAX_SLOTS = 10;
export const MAX_TEXT_LENGTH = 191;
export const MIN_TEXT_LENGTH = 3;
export const MAX_MESSAGE_LENGTH = 1024;
/** Id of the promotion "Free for you" in the request that creates a group. */
export const FREE_MONTHS_PROMO_ID = 1;

const relationsExcept = (...allowed: unknown[]) => RELATION_KINDS.filter((kind) => !allowed.includes(kind));

const userCounts: Record<string, string> = {
  netflix: '44.000',
  disney_plus: '32.000',
  disney_plus_annual_preorder: '32.000',
  spotify: '57.000',
  amazon_music: '8.000',
  now_tv: '26.000',
  apple_music: '22.000',
  google_play_music: '5.000',
  tidal: '6.000',
  office_365: '8.000',
  steam: '12.000',
  xbox_live: '14.000',
  dropbox: '9.000',
  kaspersky: '7.000',
  nintendo_switch_online: '13.000',
  tips_club: '3.000',
};

export const postFormRules = {
  /**
   * Returns the relations that a plan excludes. Plans for roommates also allow family; other plans allow only
   * their own relation.
   */
  disabledRelationships(relation: string | null | undefined): RelationKind[] {
    if (!RELATION_KINDS.some((kind) => kind === relation)) return [];
    return relation === 'ROOMMATE' ? relationsExcept('ROOMMATE', 'FAMILY') : relationsExcept(relation);
  },

  disabledRelationshipsCustom: (relation: string | null | undefined): RelationKind[] =>
    relationsExcept(relation),

  disabledTimeframe(frequency: string | null | undefined): Timeframe[] {
    if (frequency === 'monthly') return ['annual'];
    return frequency === 'annual' ? ['monthly'] : [];
  },

  /** Number of users who share a well-known service, as shown in the app. */
  serviceCount: (tag: string): string | false => (Object.hasOwn(userCounts, tag) && userCounts[tag]) || false,
};
