import { JsonStorage } from '@/device/jsonStorage';

const KEY = 'UserPinAuths';

/** How often a user is offered to register the phone for the log-in by PIN. */
const MOST = 3;

/** Counts one more offer to a user of this phone. False when there were enough. */
export async function countPinOffer(userId: number): Promise<boolean> {
  const stored = await JsonStorage.get<Record<string, number>>(KEY).catch(() => null);
  const count = (stored?.[userId] ?? 0) + 1;
  if (count > MOST) return false;
  JsonStorage.set(KEY, { ...stored, [userId]: count }).catch((failure) =>
    console.error('An offer is not counted', failure),
  );
  return true;
}
