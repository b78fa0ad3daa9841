import { NavigationStore } from '@/stores/NavigationStore';

/**
 * What the address asks for, once: it is taken out of the address, so that a reload or a way back doesn't ask again.
 * Nothing unless all the names are there.
 */
export function takeQuery(...needed: string[]): Record<string, string | undefined> | undefined {
  const query = new URLSearchParams(NavigationStore.navigator?.location.search);
  if (!needed.every((name) => query.get(name))) return undefined;
  NavigationStore.topTab(NavigationStore.route);
  return Object.fromEntries(query);
}
