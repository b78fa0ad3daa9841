import type { Account } from '../seeds/accounts.ts';
import { type MissionName, missions } from '../seeds/missions.ts';
import { DAY, HOUR } from '../seeds/time.ts';
import { state } from '../state.ts';
import { contactsOf } from './contacts.ts';
import { settingsOf } from './settingsOf.ts';
import { groupsJoinedBy, groupsOwnedBy } from './standing.ts';
import { starsOf } from './starsOf.ts';
import { hasVerifiedIdentity, payoutAccountOf } from './verification.ts';

const timeSince = (time: string | null): number => Date.now() - Date.parse(time ?? '');

/** Delay after which an unpaid share lowers the trust level. */
const GRACE_PERIOD = 7 * DAY;

const membershipsOf = ({ id }: Account) => state.memberships.filter(({ accountId }) => accountId === id);

const hasPaid = (account: Account) => membershipsOf(account).some(({ joinedAt }) => joinedAt);
const hasOverdueShare = (account: Account) =>
  membershipsOf(account).some(
    ({ status, expiresAt }) => status === 'joiner' && timeSince(expiresAt) > GRACE_PERIOD,
  );

const invitedFriendCount = ({ id }: Account) =>
  state.referrals.filter(({ referrerId }) => referrerId === id).length;

const hasImported = ({ id }: Account, importProvider: 'GOOGLE' | 'FACEBOOK') =>
  state.importedContacts.some(({ accountId, provider }) => accountId === id && provider === importProvider);

const rules: Record<MissionName, (account: Account) => boolean> = {
  VERIFY_EMAIL: ({ emailVerified }) => emailVerified,
  UPDATE_AVATAR: ({ image }) => image !== null,
  UPDATE_ADDRESS: (account) => payoutAccountOf(account).details.address !== '',
  VERIFIED_CELLPHONE: ({ cellphone }) => cellphone !== null,
  CONNECT_FACEBOOK: ({ facebookId }) => facebookId !== null,
  CONNECT_GOOGLE: ({ googleId }) => googleId !== null,
  DOCUMENT_VERIFIED: hasVerifiedIdentity,
  UPDATE_INTERESTS: (account) =>
    account.serviceLikes.length > 0 || Object.values(settingsOf(account).interests).includes(1),
  FIRST_SHARING: (account) => groupsOwnedBy(account).length > 0,
  REFERRAL_THREE: (account) => invitedFriendCount(account) >= 3,
  REFERRAL_TEN: (account) => invitedFriendCount(account) >= 10,
  TWENTYFIVE_CONTACTS: (account) => contactsOf(account).length >= 25,
  TWO_HUNDRED_AND_FIFTY_CONTACTS: (account) => contactsOf(account).length >= 250,
  FIRST_RELATION: hasPaid,
  ADD_FACEBOOK_CONTACTS: (account) => hasImported(account, 'FACEBOOK'),
  ADD_GOOGLE_CONTACTS: (account) => hasImported(account, 'GOOGLE'),
  ENABLE_WHATSAPP: (account) => account.cellphone !== null && settingsOf(account).notify.whatsapp === 1,

  HIGHER_RATING: (account) => starsOf(account) >= 4,
  FAST_REPLY: ({ responseMinutes }) => responseMinutes !== null && responseMinutes <= 60,
  AVG_LOGIN_LESS_THAN_36_HOUR: ({ lastSession }) => timeSince(lastSession) < 36 * HOUR,
  NO_RATING: ({ id }) => {
    const ratings = state.ownerRatings.filter(({ ownerId }) => ownerId === id);
    return ratings.length > 0 && ratings.every(({ kindness }) => kindness === 0 || kindness >= 3);
  },
  GOOD_PAYER: (account) => hasPaid(account) && !hasOverdueShare(account),
  AT_LEAST_THREE_SHARINGS: (account) => groupsOwnedBy(account).length + groupsJoinedBy(account).length >= 3,

  MEDIUM_RATING: (account) => starsOf(account) >= 2.5 && starsOf(account) < 4,
  LOW_RATING: (account) => starsOf(account) > 0 && starsOf(account) < 2.5,
  LOGIN_IN_TO_OLD: ({ lastSession }) => timeSince(lastSession) > 30 * DAY,
  WHATSAPP_DISABLED: (account) => settingsOf(account).hasLeftWhatsapp === true,
  BAD_PAYER: hasOverdueShare,
};

export const missionsOf = (account: Account) =>
  (Object.keys(missions) as MissionName[]).map((name) => ({
    name,
    ...missions[name],
    isCompleted: rules[name](account),
  }));

/** Points for each proved subscription. */
const PROOF_POINTS = 3;

const provenGroupCount = (account: Account) =>
  groupsOwnedBy(account).filter(({ id }) =>
    state.proofs.some(({ groupId, status }) => groupId === id && status === 'ACCEPTED'),
  ).length;

/** Trust level of a user, from 0 to 100. */
export function trustOf(account: Account): number {
  const completedMissions = missionsOf(account).filter(({ isCompleted }) => isCompleted);
  const level = completedMissions.reduce(
    (sum, { points }) => sum + points,
    PROOF_POINTS * provenGroupCount(account),
  );
  return Math.max(0, Math.min(100, level));
}
