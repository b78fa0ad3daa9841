import { userStorage } from '@/services/userStorage';
import { isWide } from '../isWide';

/** What phones show there is another thing on wide screens, or none. */
const keyOf = (place: string) => `room of ${place}${isWide() ? ' (wide)' : ''}`;

/**
 * How high something was that came late to a place at the top of a screen. The place keeps that room the next time, so that
 * it shows at once and moves nothing.
 */
export const reservedHeight = {
  of(place: string): number | undefined {
    const [height, end = Number.POSITIVE_INFINITY] = (userStorage.get(keyOf(place)) ?? '')
      .split(' ')
      .map(Number);
    return end > Date.now() ? height || undefined : undefined;
  },
  /** What is over by then isn't expected again. */
  set: (place: string, height: number, end = ''): void =>
    userStorage.set(keyOf(place), `${height} ${end}`.trim()),
  /** After what may have used up an offer, the homes expect none until one comes again. */
  forgetOffers: (): void =>
    ['home', 'contacts', 'banner'].forEach((place) => void reservedHeight.set(place, 0)),
};
