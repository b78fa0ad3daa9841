import { withQuery } from '@/lib/address';
import { NavigationStore } from './NavigationStore';
import { UserStore } from './UserStore';

/** Where people start a group that Mivelo pays for some months. */
export const FREE_MONTHS = '/free4ever';

/** Leads to the free months that somebody was offered, of one service or of all that the promotion covers. */
export function openFreeMonths(months: number | undefined, tag?: string): void {
  if (tag && UserStore.canStartServiceFreeMonths)
    void UserStore.trackFreeMonths(undefined, tag, { clickedOnPromoBanner: true });
  UserStore.set('offeredFreeMonths', months);
  NavigationStore.stack(withQuery(FREE_MONTHS, { path: tag }));
}
