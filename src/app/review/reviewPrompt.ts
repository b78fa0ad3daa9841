import { JsonStorage } from '@/device/jsonStorage';
import { RatingStore } from '@/groups/RatingStore';
import { session, userOf } from '@/services/session';

const MIN_EARLIER_STARTS = 4;
const MAX_REFUSALS = 5;
const PAUSE_MS = 5 * 24 * 3_600_000;

type CounterName = 'count' | 'later' | 'ttl';

const keyOf = (name: CounterName) => `AppReview.${name}`;
const read = async (name: CounterName) => Number(await JsonStorage.get(keyOf(name)).catch(() => 0)) || 0;
const write = (name: CounterName, value: number) => JsonStorage.set(keyOf(name), value);

/**
 * Decides when to ask for a rating of the app. The counters belong to the device and are kept after a
 * sign-out.
 */
export const reviewPrompt = {
  /** Counts a start of the app, and returns whether to ask this time. */
  async isDue(): Promise<boolean> {
    const userId = userOf(session.token);
    // If the request fails, the user may be asked again.
    if (await RatingStore.getHasUserRatedApp()) return false;
    if (userOf(session.token) !== userId) return false;
    const [starts, refusals, pausedUntil] = await Promise.all([read('count'), read('later'), read('ttl')]);
    await write('count', starts + 1);
    return starts >= MIN_EARLIER_STARTS && refusals < MAX_REFUSALS && pausedUntil <= Date.now();
  },

  async postpone(): Promise<void> {
    await Promise.all([write('ttl', Date.now() + PAUSE_MS), write('later', (await read('later')) + 1)]);
  },
};
