import { observer } from 'mobx-react-lite';
import { Suspense, useEffect, useEffectEvent, useState } from 'react';
import { useLocation } from 'react-router';
import { waitForTurn } from '@/device/turns';
import { lazyScreen } from '@/kit/lazyScreen';
import { findRow } from '@/lib/matchRow';
import { userOf } from '@/services/session';
import { AuthStore } from '@/stores/auth/AuthStore';
import { rowsOf } from '../features';
import { reviewPrompt } from './reviewPrompt';

const ReviewDialog = lazyScreen(() => import('./ReviewDialog'));

/** With the look at whether the screen is free it makes five seconds. */
const WAIT_MS = 4000;

/** Asks people to rate the app, now and then. Stands only on phones, while somebody is signed in. */
const AppReview = observer(function AppReview() {
  const user = userOf(AuthStore.token);
  const { pathname } = useLocation();
  const [state, setState] = useState<'quiet' | 'due' | 'open'>('quiet');

  // biome-ignore lint/correctness/useExhaustiveDependencies: another user is another start, a renewed token isn't
  useEffect(() => {
    let isCurrent = true;
    setState('quiet');
    reviewPrompt.isDue().then((isDue) => {
      if (isDue && isCurrent) setState('due');
    }, console.warn);
    return () => {
      isCurrent = false;
    };
  }, [user]);

  /** Not in the middle of anything, such as a chat: only in the app's main places. */
  const isMainPlace = useEffectEvent(() => findRow(rowsOf('normal'), pathname)?.row.hasNavBar);
  useEffect(() => {
    if (state !== 'due') return undefined;
    let leave = () => {};
    const timer = setTimeout(() => {
      leave = waitForTurn('app review', {
        isDue: () => isMainPlace(),
        prepare: ReviewDialog.preload,
        open: () => setState('open'),
      });
    }, WAIT_MS);
    return () => {
      clearTimeout(timer);
      leave();
    };
  }, [state]);

  // Whoever is led elsewhere, such as by a message, leaves it behind. It asks another time.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it belongs to the page on which it has opened
  useEffect(() => () => setState((now) => (now === 'open' ? 'due' : now)), [pathname]);

  return <Suspense>{state === 'open' && <ReviewDialog onClose={() => setState('quiet')} />}</Suspense>;
});

export default AppReview;
