import { JsonStorage } from '@/device/jsonStorage';

const KEY = 'UserPinAuths';

const MAX_OFFERS = 3;

/**
 * Counts an offer to set up the log-in by PIN on this device. Returns false once the user has had the
 * maximum.
 */
export async function countPinOffer(userId: number): Promise<boolean> {
  const offerCounts = await JsonStorage.get<Record<string, number>>(KEY).catch(() => null);
  const count = (offerCounts?.[userId] ?? 0) + 1;
  if (count > MAX_OFFERS) return false;
  JsonStorage.set(KEY, { ...offerCounts, [userId]: count }).catch((failure) =>
    console.error('Failed to count an offer', failure),
  );
  return true;
}
