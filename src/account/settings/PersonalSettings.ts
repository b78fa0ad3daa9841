import type { ConfigType } from 'dayjs';

/** The services give flags as they like, and want them back in the same way. */
type Flag = boolean | 0 | 1;
type Audience = 'all' | 'friends' | 'me';

/** What somebody likes, in the order in which it is sent and with the services' spelling. */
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

/** By which ways, and about what, somebody wants to hear. */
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

/** Screens read the email address and the phone number from `UserStore`, as they change by a verification. */
export interface PersonalData {
  email?: string;
  name?: string;
  surname?: string;
  /** As the service gives it, "YYYY-MM-DD", or what a date field has made of it. */
  birthday?: ConfigType;
  sex?: string;
  address?: string;
  postalCode?: string;
  city?: string;
  state?: string;
  /** Two letters. */
  countryResidence?: string;
  /** Three capital letters. */
  countryBirth?: string;
}
