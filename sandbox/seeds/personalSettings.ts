/** Interests, as spelled in the API. */
export const interestNames = [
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

/** Account settings, except for name, address and language. */
export interface PersonalSettings {
  /**
   * Keys come from `interestNames`; 1 means chosen. The type accepts other strings, so a
   * misspelled key isn't reported.
   */
  interests: Record<string, Flag>;
  notify: Record<string, Flag>;
  hasLeftWhatsapp?: boolean;
  privacy: Record<'privacyProfile' | 'privacyContacts', 'all' | 'friends' | 'me'>;
  /** Three-letter country code. */
  countryBirth: string | null;
  sex: string | null;
}

/**
 * Builds new nested objects on each call, so a caller can change the interests of one account
 * without altering the defaults of another.
 */
export const newPersonalSettings = (): PersonalSettings => ({
  interests: Object.fromEntries(interestNames.map((topic) => [topic, 0])),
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

/** Accounts without an entry have the defaults. */
export function personalSettingsSeeds() {
  const ownerSettings = newPersonalSettings();
  // Changes only these two of the twelve interests; the other ten keep their 0. The entry below,
  // under Olivia's id, then replaces just the country of birth.
  Object.assign(ownerSettings.interests, { music: 1, filmSeries: 1 });
  return {
    personalSettings: {
      200101: { ...ownerSettings, countryBirth: 'ITA' },
    } as Record<number, PersonalSettings>,
  };
}
