import { NavigationStore } from '@/stores/NavigationStore';

/** What the address asks for, once: it is taken out of the address, so that a reload or a way back doesn't ask again. */
export function consumeQueryParameter(name: string): string | null {
  const value = new URLSearchParams(NavigationStore.navigator?.location.search).get(name);
  if (value) NavigationStore.topTab(NavigationStore.route);
  return value;
}
