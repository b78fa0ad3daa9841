/** What the user can do, what comes by itself, and what takes trust away. */
export type MissionKind = 'MISSION' | 'ACHIEVEMENT' | 'MALUS';

/** Those that say how complete a profile is. */
const profileMissions: readonly string[] = [
  'VERIFY_EMAIL',
  'UPDATE_AVATAR',
  'UPDATE_ADDRESS',
  'VERIFIED_CELLPHONE',
  'CONNECT_FACEBOOK',
  'CONNECT_GOOGLE',
  'DOCUMENT_VERIFIED',
];

const kinds: Record<MissionKind, readonly string[]> = {
  MISSION: [
    ...profileMissions,
    'UPDATE_INTERESTS',
    'FIRST_SHARING',
    'REFERRAL_THREE',
    'REFERRAL_TEN',
    'TWENTYFIVE_CONTACTS',
    'TWO_HUNDRED_AND_FIFTY_CONTACTS',
    'FIRST_RELATION',
    'ADD_FACEBOOK_CONTACTS',
    'ADD_GOOGLE_CONTACTS',
    'ENABLE_WHATSAPP',
  ],
  ACHIEVEMENT: [
    'HIGHER_RATING',
    'FAST_REPLY',
    'AVG_LOGIN_LESS_THAN_36_HOUR',
    'NO_RATING',
    'GOOD_PAYER',
    'AT_LEAST_THREE_SHARINGS',
  ],
  MALUS: ['MEDIUM_RATING', 'LOW_RATING', 'LOGIN_IN_TO_OLD', 'WHATSAPP_DISABLED', 'BAD_PAYER'],
};

/** One of the things that the trust level is made of. */
export interface Mission {
  missionName: string;
  description: string;
  imagePath?: string;
  /** Of a malus below zero. */
  points: number;
  completed: boolean;
}

/** As the service answers them. What has no words can't be shown. */
export const missionsIn = (reply: readonly Partial<Mission>[] | null | undefined): Mission[] =>
  (reply ?? [])
    .filter(({ missionName, description }) => missionName && description)
    .map((one) => ({ missionName: '', description: '', points: 0, completed: false, ...one }));

/** Those of a kind, the weightiest first. */
export const missionsOfKind = (missions: readonly Mission[], kind: MissionKind): Mission[] =>
  missions
    .filter(({ missionName }) => kinds[kind].includes(missionName))
    .sort((one, other) => Math.abs(other.points) - Math.abs(one.points));

interface Share {
  done: number;
  /** In percent. */
  share: number;
}

/** Undefined where there is nothing to do. */
function shareOf(missions: readonly Mission[]): Share | undefined {
  if (missions.length === 0) return undefined;
  const done = missions.filter(({ completed }) => completed).length;
  return { done, share: (100 * done) / missions.length };
}

/** How far somebody has come with the own profile, and in all. */
export const progressOf = (missions: readonly Mission[]) => ({
  profile: shareOf(missions.filter(({ missionName }) => profileMissions.includes(missionName))),
  all: shareOf([...missionsOfKind(missions, 'MISSION'), ...missionsOfKind(missions, 'ACHIEVEMENT')]),
});
