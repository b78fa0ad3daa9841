import { hasPage, matchRow, type RowPattern } from '@/lib/matchRow';
import { isWide } from '../isWide';

let places: readonly RowPattern[] | undefined;

/** The app tells once which addresses its features show. */
export function setOpenRoutes(rows: readonly RowPattern[]): void {
  places = rows;
}

/**
 * Whether some feature shows an address. Every link, button or menu entry that leads elsewhere asks this first, so that
 * none leads to a place that isn't built yet.
 */
export function isRouteOpen(address: string): boolean {
  const { pathname } = new URL(address, 'https://app');
  return pathname === '/' || !places || hasPage(places, pathname);
}

/**
 * Where the groups of the whole network are: phones have a place of their own for them once it is built. Wide screens are
 * led on from the main app's where the operator tries that place with them.
 */
export const networkRoute = (isOpen = isRouteOpen): string | undefined =>
  [...(isWide() ? [] : ['/v2/']), '/home/full'].find(isOpen);

const mainPlaces = [
  { name: 'groups', path: ['/sharings', '/v2/sharings'] },
  { name: 'home', path: ['/home', '/v2'] },
  { name: 'contacts', path: '/social' },
  { name: 'help', path: '/faqs' },
] as const;

/** The one of the app's main places that an address belongs to. */
export function mainSectionOf(pathname: string): 'home' | 'groups' | 'contacts' | 'help' | undefined {
  return pathname === '/' ? 'home' : mainPlaces.find((place) => matchRow(place, pathname))?.name;
}
