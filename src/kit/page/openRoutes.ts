import { hasPage, matchRow, type RowPattern } from '@/lib/matchRow';
import { isWide } from '../isWide';

let routes: readonly RowPattern[] | undefined;

/** Called once by the app, with the routes of all features. */
export function setOpenRoutes(rows: readonly RowPattern[]): void {
  routes = rows;
}

/**
 * Whether a feature provides the page of a URL, which may have a query. Check this before showing a link,
 * button or menu entry that leads to another feature.
 */
export function isRouteOpen(url: string): boolean {
  const { pathname } = new URL(url, 'https://app');
  return pathname === '/' || !routes || hasPage(routes, pathname);
}

/**
 * Path of the page with all groups: "/v2/" on phones if a feature provides it, otherwise "/home/full". On
 * wide screens, "/home/full" redirects users in variant B of an experiment to "/v2/".
 */
export const networkRoute = (isOpen = isRouteOpen): string | undefined =>
  [...(isWide() ? [] : ['/v2/']), '/home/full'].find(isOpen);

const mainSections = [
  { name: 'groups', path: ['/sharings', '/v2/sharings'] },
  { name: 'home', path: ['/home', '/v2'] },
  { name: 'contacts', path: '/social' },
  { name: 'help', path: '/faqs' },
] as const;

export function mainSectionOf(pathname: string): 'home' | 'groups' | 'contacts' | 'help' | undefined {
  return pathname === '/' ? 'home' : mainSections.find((section) => matchRow(section, pathname))?.name;
}
