import { NavigationStore } from '@/stores/NavigationStore';

/**
 * Returns a query parameter and removes it from the URL, so that a reload or back navigation doesn't use it
 * again.
 */
export function consumeQueryParameter(name: string): string | null {
  const value = new URLSearchParams(NavigationStore.navigator?.location.search).get(name);
  if (value) NavigationStore.topTab(NavigationStore.route);
  return value;
}
