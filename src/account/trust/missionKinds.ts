/** Tasks for the user, achievements that come automatically, and penalties. */
export type MissionKind = 'MISSION' | 'ACHIEVEMENT' | 'MALUS';

/** Missions that count towards a complete profile. */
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

/** An item that raises or lowers the trust level. */
export interface Mission {
  missionName: string;
  description: string;
  imagePath?: string;
  /** Negative for penalties. */
  points: number;
  completed: boolean;
}

/** Reads the missions from a response. Skips those without a description, which can't be shown. */
export const parseMissions = (response: readonly Partial<Mission>[] | null | undefined): Mission[] =>
  (response ?? [])
    .filter(({ missionName, description }) => missionName && description)
    .map((one) => ({ missionName: '', description: '', points: 0, completed: false, ...one }));

export const missionsOfKind = (missions: readonly Mission[], kind: MissionKind): Mission[] =>
  missions
    .filter(({ missionName }) => kinds[kind].includes(missionName))
    .sort((one, other) => Math.abs(other.points) - Math.abs(one.points));

interface Completion {
  done: number;
  share: number;
}

function completionOf(missions: readonly Mission[]): Completion | undefined {
  if (missions.length === 0) return undefined;
  const done = missions.filter(({ completed }) => completed).length;
  return { done, share: (100 * done) / missions.length };
}

export const progressOf = (missions: readonly Mission[]) => ({
  profile: completionOf(missions.filter(({ missionName }) => profileMissions.includes(missionName))),
  all: completionOf([...missionsOfKind(missions, 'MISSION'), ...missionsOfKind(missions, 'ACHIEVEMENT')]),
});
