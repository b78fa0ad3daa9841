import type { ConfigType } from 'dayjs';

/** The services return flags in either form, and expect the same form back. */
type Flag = boolean | 0 | 1;
type Audience = 'all' | 'friends' | 'me';

/** Names of the topics as the service spells them, in the order in which they are sent. */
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
 * Personal data in the settings. To show the e-mail address or phone number, use `UserStore`, which is
 * updated after a verification.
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
