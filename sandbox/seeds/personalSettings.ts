/** What people like. The services spell them so. */
export const topics = [
  'filmSeries',
  'music',
  'photography',
  'design',
  'tech',
  'courses',
  'healtFitness',
  'sport',
  'gaming',
  'coworking',
  'management',
  'marketing',
] as const;

type Flag = 0 | 1;

/** What somebody has chosen about the own account. Name, address and language stand elsewhere. */
export interface PersonalSettings {
  interests: Record<string, Flag>;
  /** By which ways, and about what, somebody wants to hear. */
  notify: Record<string, Flag>;
  /** Wanted to hear by it once, and doesn't any more. */
  hasLeftWhatsapp?: boolean;
  /** Who sees the profile and the contacts. */
  privacy: Record<'privacyProfile' | 'privacyContacts', 'all' | 'friends' | 'me'>;
  /** Three letters. */
  countryBirth: string | null;
  sex: string | null;
}

export const newPersonalSettings = (): PersonalSettings => ({
  interests: Object.fromEntries(topics.map((topic) => [topic, 0])),
  notify: {
    email: 1,
    facebook: 0,
    whatsapp: 0,
    sharingRequests: 1,
    mySharings: 1,
    payments: 1,
    promotions: 0,
  },
  privacy: { privacyProfile: 'all', privacyContacts: 'friends' },
  countryBirth: null,
  sex: null,
});

/** By account. Who isn't in it has changed nothing yet. */
export function personalSettingsSeeds() {
  const owner = newPersonalSettings();
  Object.assign(owner.interests, { music: 1, filmSeries: 1 });
  return {
    personalSettings: {
      200101: { ...owner, countryBirth: 'ITA' },
    } as Record<number, PersonalSettings>,
  };
}
