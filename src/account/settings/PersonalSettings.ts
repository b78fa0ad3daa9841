import type { ConfigType } from 'dayjs';

/** The services return flags in either form, and expect the same form back. */
type Flag = boolean | 0 | 1;
type Audience = 'all' | 'friends' | 'me';

/** In the order in which they are sent, with the service's spelling. */
export const interestTopics = [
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

export type Interests = Partial<Record<(typeof interestTopics)[number], Flag>>;

export type NotificationChoices = Partial<
  Record<
    'email' | 'facebook' | 'whatsapp' | 'sharingRequests' | 'mySharings' | 'payments' | 'promotions',
    Flag
  >
>;

export interface PrivacyChoices {
  privacyProfile?: Audience;
  privacyContacts?: Audience;
  lang?: string;
}

/**
 * Screens read e-mail address and phone number from `UserStore` instead, as verifications change them there.
 */
export interface PersonalData {
  email?: string;
  name?: string;
  surname?: string;
  /** "YYYY-MM-DD" from the service, or the value of the date field. */
  birthday?: ConfigType;
  sex?: string;
  address?: string;
  postalCode?: string;
  city?: string;
  state?: string;
  /** ISO 3166 code with two letters. */
  countryResidence?: string;
  /** ISO 3166 code with three letters. */
  countryBirth?: string;
}
