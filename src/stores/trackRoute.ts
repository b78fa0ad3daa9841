import { NavigationStore } from './NavigationStore';

/**
 * Returns a function that checks whether the user is still on the same route. Call it after an `await`,
 * before redirecting.
 */
export function trackRoute(): () => boolean {
  const { route } = NavigationStore;
  return () => NavigationStore.route === route;
}
