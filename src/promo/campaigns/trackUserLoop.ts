import { when } from 'mobx';
import { FeedStore } from '@/groups/FeedStore';
import { AuthStore } from '@/stores/auth/AuthStore';
import { UserStore } from '@/stores/UserStore';

/**
 * Tracking data of a shared link: the parameters that `trk` lists, and the group's id. `identifier` is the
 * user's id.
 */
export function reportOf(link: string, identifier: number | undefined, referrer: string) {
  const { pathname, searchParams } = new URL(link);
  const names = searchParams.getAll('trk').filter(Boolean);
  const trackingData = Object.fromEntries(
    names.map((name) => {
      const values = searchParams.getAll(name).map((value) => value || null);
      return [name, values.length > 0 ? values : [null]];
    }),
  );
  const groupId = Number(/\/post\/(\d+)/.exec(pathname)?.[1] ?? 0);
  return { trackingData, url: link, identifier, referrer, postId: trackingData.postId?.[0] ?? groupId };
}

/**
 * Reports that a shared link was opened: immediately for a guest, and again for the user who signs in
 * afterwards.
 */
export async function trackUserLoop(link: string): Promise<void> {
  const report = (userId?: number | null) =>
    void FeedStore.setTrackUserLoop(reportOf(link, userId ?? undefined, document.referrer));
  await when(() => AuthStore.status !== 'PENDING');
  if (AuthStore.status === 'ERROR') report();
  await when(() => AuthStore.status === 'SUCCESS' && UserStore.user.id !== null);
  report(UserStore.user.id);
}
