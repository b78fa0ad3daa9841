import { withQuery } from '@/lib/urls';
import { NavigationStore } from './NavigationStore';
import { UserStore } from './UserStore';

export const FREE_MONTHS_PATH = '/free4ever';

/** Opens the page for free months, for one service or for all that the promotion covers. */
export function openFreeMonths(months: number | undefined, tag?: string): void {
  if (tag && UserStore.canStartServiceFreeMonths)
    void UserStore.trackFreeMonths(undefined, tag, { clickedOnPromoBanner: true });
  UserStore.set('offeredFreeMonths', months);
  NavigationStore.stack(withQuery(FREE_MONTHS_PATH, { path: tag }));
}
