import { userStorage } from '@/services/userStorage';
import { isWide } from '../isWide';

/** What phones show there is another thing on wide screens, or none. */
const keyOf = (place: string) => `room of ${place}${isWide() ? ' (wide)' : ''}`;

/**
 * How high something was that came late to a place at the top of a screen. The place keeps that room the next time, so that
 * it shows at once and moves nothing.
 */
export const keptRoom = {
  of: (place: string): number | undefined => Number(userStorage.get(keyOf(place))) || undefined,
  set: (place: string, height: number): void => userStorage.set(keyOf(place), String(height)),
  /** After what may have used up an offer, the homes expect none until one comes again. */
  forgetOffers: (): void => ['home', 'banner'].forEach((place) => void keptRoom.set(place, 0)),
};
