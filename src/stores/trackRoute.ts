import { NavigationStore } from './NavigationStore';

/** To be asked after an `await`: whoever has gone elsewhere meanwhile isn't led away from there. */
export function trackRoute(): () => boolean {
  const { route } = NavigationStore;
  return () => NavigationStore.route === route;
}
