import { hashPassword } from '../passwords.ts';
import type { Account } from './accounts.ts';
import { outsiders } from './outsiders.ts';
import { HOUR } from './time.ts';

export interface Device {
  id: number;
  accountId: number;
  uuid: string;
  name: string;
  model: string;
  platform: 'MOBILE' | 'DESKTOP';
  platformVersion: string;
  pinHash: string;
  status: 'PENDING_VERIFICATION' | 'REGISTERED';
  ip: string;
  lastLogin: number | null;
  sessions: Set<number>;
}

export interface LoginActivity {
  accountId: number;
  ip: string;
  lastLogin: number;
  deviceName: string | null;
  osName: 'IOS' | 'ANDROID' | 'WINDOWS' | 'MAC' | 'UNIX' | 'UNKNOWN';
  platform: 'MOBILE' | 'DESKTOP';
}

/**
 * Person with an account at Google, Facebook or Apple. The stand-ins for their log-in scripts return these
 * tokens.
 */
export interface SocialPerson {
  provider: 'GOOGLE' | 'FACEBOOK' | 'APPLE';
  token: string;
  id: string;
  name: string;
  surname: string;
  email: string | null;
  /** Contacts who use Mivelo, by account id. */
  knows: number[];
  /** Other contacts, who can be invited by e-mail. Facebook shares none of these. */
  writesTo: { name: string; email: string }[];
}

export const accessSeeds = () => ({
  /** Deleted accounts. Their chat messages and payments still refer to them. */
  formerAccounts: [] as Account[],
  tokenSeconds: 30 * 24 * 60 * 60,
  /** Sessions that were revoked, as ranges of session ids. */
  endedSessions: [] as { accountId: number; from: number; to: number }[],
  devices: [
    {
      id: 301,
      accountId: 200101,
      uuid: 'olivias-tablet',
      name: "Olivia's tablet",
      model: 'Tab S9',
      platform: 'MOBILE',
      platformVersion: '14',
      pinHash: seedPinHash,
      status: 'REGISTERED',
      ip: '93.34.12.7',
      lastLogin: Date.now() - 30 * HOUR,
      sessions: new Set(),
    },
  ] as Device[],
  loginActivities: [
    {
      accountId: 200101,
      ip: '93.34.12.7',
      lastLogin: Date.now() - 30 * HOUR,
      deviceName: "Olivia's tablet",
      osName: 'ANDROID',
      platform: 'MOBILE',
    },
    {
      accountId: 200101,
      ip: '151.28.44.190',
      lastLogin: Date.now() - 75 * HOUR,
      deviceName: null,
      osName: 'WINDOWS',
      platform: 'DESKTOP',
    },
  ] as LoginActivity[],
  socialPeople: [
    {
      ...person('GOOGLE', 'Olivia', 'Rinaldi', 'owner@mivelo.test', [200_106, 210_003, 210_007]),
      writesTo: outsiders(64),
    },
    person('GOOGLE', 'Greta', 'Neri', 'greta@people.test'),
    person('GOOGLE', 'Bruno', 'Sala', 'history@mivelo.test', [210_004]),
    person('FACEBOOK', 'Marco', 'Ferri', 'member@mivelo.test', [200_103, 210_005]),
    person('FACEBOOK', 'Fabio', 'Longo', 'fabio@people.test'),
    person('FACEBOOK', 'Silvia', 'Costa', null),
    person('FACEBOOK', 'Bruno', 'Sala', 'history@mivelo.test', [210_004]),
    person('APPLE', 'Vera', 'Bassi', 'visitor@mivelo.test'),
    person('APPLE', 'Aldo', 'Riva', 'aldo@people.test'),
  ],
  passwordLinks: {} as Record<string, { email: string; expiresAt: number }>,
  emailLinks: {} as Record<string, { email: string }>,
  /** Confirmation codes that were sent and not yet used, by purpose. */
  codes: {} as Record<string, { code: string; wrong: number }>,
  /** Times of recent attempts, by kind. */
  attempts: {} as Record<string, number[]>,
  /** Captcha tokens are single-use. */
  usedCaptchas: [] as string[],
});

const seedPinHash = hashPassword('1234');

function person(
  provider: SocialPerson['provider'],
  name: string,
  surname: string,
  email: string | null,
  knows: number[] = [],
): SocialPerson {
  const key = `${provider}-${name}`.toLowerCase();
  return { provider, token: `${key}-token`, id: `${key}-id`, name, surname, email, knows, writesTo: [] };
}
