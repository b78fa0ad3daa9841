import { userStorage } from '@/services/userStorage';
import { isWide } from '../isWide';

/** Wide screens have their own heights, as their content differs from that of phones. */
const keyOf = (name: string) => `room of ${name}${isWide() ? ' (wide)' : ''}`;

/**
 * Height of content that loads late at the top of a page, stored per user. The next visit reserves the space,
 * so that the content can appear immediately without moving anything.
 */
export const reservedHeight = {
  of(name: string): number | undefined {
    const [height, end = Number.POSITIVE_INFINITY] = (userStorage.get(keyOf(name)) ?? '')
      .split(' ')
      .map(Number);
    return end > Date.now() ? height || undefined : undefined;
  },
  /** Stores a height. From the timestamp `end` on, no space is reserved. */
  set: (name: string, height: number, end = ''): void =>
    userStorage.set(keyOf(name), `${height} ${end}`.trim()),
  /**
   * Call this after a change that may have used up an offer. Clears the heights until an offer appears again.
   */
  forgetOffers: (): void =>
    ['home', 'contacts', 'banner'].forEach((name) => void reservedHeight.set(name, 0)),
  /** Call this after a document was uploaded: the wallet no longer shows why the previous one was refused. */
  forgetRefusedDocument: (): void =>
    ['refused document', 'refusal reasons'].forEach((name) => void reservedHeight.set(name, 0)),
};
