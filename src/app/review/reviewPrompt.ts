import { JsonStorage } from '@/device/jsonStorage';
import { RatingStore } from '@/groups/RatingStore';
import { session, userOf } from '@/services/session';

const STARTS_BEFORE = 4;
const MOST_REFUSALS = 5;
const PAUSE_MS = 5 * 24 * 3_600_000;

type Name = 'count' | 'later' | 'ttl';

const keyOf = (name: Name) => `AppReview.${name}`;
/** Nothing stored, or nothing readable, is none. */
const read = async (name: Name) => Number(await JsonStorage.get(keyOf(name)).catch(() => 0)) || 0;
const write = (name: Name, value: number) => JsonStorage.set(keyOf(name), value);

/** When this phone asks for a rating of the app. What it remembers outlives a sign-out: the patience is the phone's. */
export const reviewPrompt = {
  /** Counts a start of the app. True when this one may ask. */
  async isDue(): Promise<boolean> {
    const user = userOf(session.token);
    // Without an answer nobody is taken to have rated.
    if (await RatingStore.getHasUserRatedApp()) return false;
    if (userOf(session.token) !== user) return false;
    const [starts, refusals, pausedUntil] = await Promise.all([read('count'), read('later'), read('ttl')]);
    await write('count', starts + 1);
    return starts >= STARTS_BEFORE && refusals < MOST_REFUSALS && pausedUntil <= Date.now();
  },

  /** Leaves the user in peace for some days, and for good after some refusals. */
  async postpone(): Promise<void> {
    await Promise.all([write('ttl', Date.now() + PAUSE_MS), write('later', (await read('later')) + 1)]);
  },
};
