import { hashPassword } from '../passwords.ts';
import { daysAgo } from './time.ts';

interface RiskStatus {
  forcedBankAccount: boolean;
  forcedPayout: boolean;
  showGroupsInNetwork: boolean;
  createNewGroup: boolean;
  updateGroup: boolean;
  receivePayment: boolean;
  doPayment: boolean;
  doPayout: boolean;
  activitySettle: boolean;
  newJoiner: boolean;
  writeInChat: boolean;
  motivation: string;
}

export interface Account {
  id: number;
  email: string;
  /** Description at /_sandbox. Accounts without one aren't listed there. */
  about: string;
  /** Empty if the user only signs in with Google, Facebook or Apple. */
  passwordHash: string;
  passwordExpired: boolean;
  emailVerified: boolean;
  name: string;
  surname: string;
  birthday: string | null;
  cellphone: string | null;
  /** Path on the image service. Null until the user uploads a picture. */
  image: string | null;
  /** Null if the user hasn't chosen a language. The app uses the device's language instead. */
  lang: string | null;
  /** Language of the browser that sent the last request. */
  browserLanguage?: string;
  country: string | null;
  state: string | null;
  city: string | null;
  marketCountry: string;
  /** Linked social accounts. They only provide contacts, unless `socialLogInIds` includes the id. */
  facebookId: string | null;
  googleId: string | null;
  appleId: string | null;
  /** Ids of the social accounts that can sign in to this account. */
  socialLogInIds: string[];
  /** Text about the user, shown in the user's groups. */
  introduction?: string;
  payWith?: string;
  responseMinutes: number | null;
  createdAt: string;
  lastLogin: string | null;
  lastSession: string | null;
  /** Completion of the onboarding. The app shows the onboarding while this is null. */
  firstTime: string | null;
  /** False until country and birthday are set and the wallet exists. */
  registrationCompleted: boolean;
  risk: RiskStatus;
  /** Completion times of onboarding steps, tutorials and one-time dialogs. */
  onboarding: Record<string, string>;
  funnel: Record<string, number>;
  serviceLikes: string[];
  mobileBandwidthSavings: boolean;
}

export const noRestrictions: RiskStatus = {
  forcedBankAccount: false,
  forcedPayout: false,
  showGroupsInNetwork: true,
  createNewGroup: true,
  updateGroup: true,
  receivePayment: true,
  doPayment: true,
  doPayout: true,
  activitySettle: true,
  newJoiner: true,
  writeInChat: true,
  motivation: 'NOT_SELECTED',
};

const TUTORIALS_SEEN_AT = '2026-01-15T09:00:00.000Z';

/** Marks all tutorials as completed, so that no dialog covers the screen under test. */
export const tutorialsSeen = Object.fromEntries(
  [
    'completed',
    'firstChoice',
    'serviceLike',
    'wowEffect',
    'network',
    'postJoinInfo',
    'sharingServiceInfo',
    'payGroup',
    'sharingServiceCustomInfo',
    'adminCreation',
    'creationSuccess',
    'requestSentInfo',
    'postEditInfo',
    'vaultletPostRow',
    'vaultletManagerForm',
    'autoPromo',
    'landedDisneyPlus',
    'crowdfundingModal',
  ].map((column) => [column, TUTORIALS_SEEN_AT]),
);

/** Creates a complete Italian account without restrictions. `overrides` replaces the defaults. */
export function newAccount(overrides: Partial<Account> & Pick<Account, 'id' | 'email'>): Account {
  return {
    about: '',
    passwordHash: '',
    passwordExpired: false,
    emailVerified: true,
    name: 'Nina',
    surname: 'Conti',
    birthday: '1991-04-12',
    cellphone: null,
    image: null,
    lang: 'en',
    country: 'IT',
    state: null,
    city: null,
    marketCountry: 'IT',
    facebookId: null,
    googleId: null,
    appleId: null,
    socialLogInIds: [],
    responseMinutes: null,
    createdAt: daysAgo(0),
    lastLogin: null,
    lastSession: null,
    firstTime: null,
    registrationCompleted: true,
    risk: { ...noRestrictions },
    onboarding: {},
    funnel: {},
    serviceLikes: [],
    mobileBandwidthSavings: false,
    ...overrides,
  };
}

export const SEED_PASSWORD = process.env.SANDBOX_PASSWORD || 'Mivelo2026';
const seedPasswordHash = hashPassword(SEED_PASSWORD);

/**
 * Creates an account that is 200 days old and has completed all tutorials. `overrides` replaces the defaults.
 */
export const establishedAccount = (overrides: Partial<Account> & Pick<Account, 'id' | 'email'>) =>
  newAccount({
    passwordHash: seedPasswordHash,
    createdAt: daysAgo(200),
    lastLogin: daysAgo(1),
    lastSession: daysAgo(1),
    firstTime: TUTORIALS_SEEN_AT,
    onboarding: { ...tutorialsSeen },
    ...overrides,
  });

/** Test accounts. The first part of each e-mail address describes the state of the account. */
export const accountSeeds = () => ({
  accounts: [
    establishedAccount({
      id: 200101,
      email: 'owner@mivelo.test',
      about: 'Owns groups, has money in the wallet',
      name: 'Olivia',
      surname: 'Rinaldi',
      cellphone: '+393331112201',
      image: 'avatars/f200101.svg',
      introduction: 'Rispondo la sera dopo le otto.',
      responseMinutes: 8,
      serviceLikes: ['netflix', 'spotify'],
    }),
    establishedAccount({
      id: 200102,
      email: 'member@mivelo.test',
      about: 'Is a member of groups, pays by card',
      name: 'Marco',
      surname: 'Ferri',
      cellphone: '+393331112202',
      image: 'avatars/m200102.svg',
      serviceLikes: ['spotify'],
    }),
    establishedAccount({
      id: 200103,
      email: 'visitor@mivelo.test',
      about: 'Has no group yet',
      name: 'Vera',
      surname: 'Bassi',
      serviceLikes: ['spotify', 'disney_plus', 'apple_music'],
    }),
    establishedAccount({
      id: 200104,
      email: 'newcomer@mivelo.test',
      about: 'Has not finished the welcome steps',
      name: 'Nico',
      surname: 'Galli',
      createdAt: daysAgo(0),
      firstTime: null,
      onboarding: {},
    }),
    establishedAccount({
      id: 200105,
      email: 'closed@mivelo.test',
      about: 'Lives in a market that has closed',
      name: 'Carla',
      surname: 'Mendoza',
      country: 'MX',
      marketCountry: 'MX',
    }),
    establishedAccount({
      id: 200106,
      email: 'payout@mivelo.test',
      about: 'Must withdraw the wallet first',
      name: 'Paolo',
      surname: 'Greco',
      risk: { ...noRestrictions, forcedPayout: true },
    }),
    establishedAccount({
      id: 200107,
      email: 'unverified@mivelo.test',
      about: 'Must complete the verification data',
      name: 'Ugo',
      surname: 'Marini',
    }),
    establishedAccount({
      id: 200108,
      email: 'halfway@mivelo.test',
      about: 'Has not completed the sign-up, nor confirmed the email address',
      name: 'Sara',
      surname: 'Villa',
      emailVerified: false,
      birthday: null,
      country: null,
      marketCountry: '',
      registrationCompleted: false,
    }),
    establishedAccount({
      id: 200109,
      email: 'coupons@mivelo.test',
      about: 'Has shares to pay, and coupons for some of them',
      name: 'Rita',
      surname: 'Monti',
      cellphone: '+393331112209',
    }),
    establishedAccount({
      id: 200110,
      email: 'history@mivelo.test',
      about: 'Has every kind of movement in the wallet',
      name: 'Bruno',
      surname: 'Sala',
      cellphone: '+393331112210',
      googleId: 'google-bruno-id',
      facebookId: 'facebook-bruno-id',
    }),
    establishedAccount({
      id: 200111,
      email: 'old-plan@mivelo.test',
      about: 'Runs a group whose plan has to be renewed',
      name: 'Sofia',
      surname: 'Greco',
      cellphone: '+393331112211',
    }),
    establishedAccount({
      id: 200112,
      email: 'saver@mivelo.test',
      about: 'Saves mobile data, has not seen the network yet, also not on a wide screen',
      name: 'Dario',
      surname: 'Fontana',
      mobileBandwidthSavings: true,
      onboarding: { ...tutorialsSeen, network: '' },
    }),
    establishedAccount({
      id: 200113,
      email: 'prover@mivelo.test',
      about: 'Has to prove the subscription of a new group',
      name: 'Piera',
      surname: 'Lodi',
      cellphone: '+393331112213',
    }),
    establishedAccount({
      id: 200114,
      email: 'asked@mivelo.test',
      about: 'Is asked to prove the subscription of a new group, has no phone number',
      name: 'Aldo',
      surname: 'Serra',
    }),
    establishedAccount({
      id: 200146,
      email: 'curious@mivelo.test',
      about: 'Takes part in the test of experiences',
      name: 'Tina',
      surname: 'Bassi',
      cellphone: '+393331112246',
    }),
    establishedAccount({
      id: 200119,
      email: 'unconfirmed@mivelo.test',
      about: 'Has never confirmed the email address, nor given a phone number',
      name: 'Bianca',
      surname: 'Orsi',
      emailVerified: false,
    }),
  ],
});
