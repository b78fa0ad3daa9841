import { findRow, type RowPattern } from './matchRow';

let places: readonly RowPattern[] | undefined;

/** The app tells once which addresses its features show. */
export function setPlaces(rows: readonly RowPattern[]): void {
  places = rows;
}

/**
 * Whether some feature shows an address. Every link, button or menu entry that leads elsewhere asks this first, so that
 * none leads to a place that isn't built yet.
 */
export function hasPlace(address: string): boolean {
  const { pathname } = new URL(address, 'https://app');
  return pathname === '/' || !places || findRow(places, pathname) !== undefined;
}
