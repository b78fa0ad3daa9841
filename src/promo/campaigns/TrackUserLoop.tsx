import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { FeedStore } from '@/groups/FeedStore';
import { AuthStore } from '@/stores/AuthStore';
import { forgetTrackedLink, trackedLink } from '@/stores/startAddress';
import { UserStore } from '@/stores/UserStore';

/** What a link wants to have reported of itself: the parameters that it names in "trk", and the group it leads to. */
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

/** Reports that somebody has opened a shared link: as a guest, and as the user who then signs in. */
const TrackUserLoop = observer(function TrackUserLoop() {
  const isGuest = AuthStore.status === 'ERROR';
  const userId = AuthStore.status === 'SUCCESS' ? UserStore.user.id : null;
  useEffect(() => {
    const link = trackedLink();
    if (!link || (!isGuest && !userId)) return;
    if (userId) forgetTrackedLink();
    void FeedStore.setTrackUserLoop(reportOf(link, userId ?? undefined, document.referrer));
  }, [isGuest, userId]);
  return null;
});

export default TrackUserLoop;
