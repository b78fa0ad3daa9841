import { observer } from 'mobx-react-lite';
import { Suspense, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLocation } from 'react-router';
import { lazyScreen } from '@/kit/lazyScreen';
import { hasOverlay } from '@/kit/overlays/overlayStack';
import { findRow } from '@/kit/page/matchRow';
import { userOf } from '@/services/session';
import { AuthStore } from '@/stores/AuthStore';
import { ModalStore } from '@/stores/ModalStore';
import { rowsOf } from '../features';
import { reviewPrompt } from './reviewPrompt';

const ReviewDialog = lazyScreen(() => import('./ReviewDialog'));

const WAIT_MS = 5000;

/** Asks people to rate the app, now and then. Stands only on phones, while somebody is signed in. */
const AppReview = observer(function AppReview() {
  const user = userOf(AuthStore.token);
  const { pathname } = useLocation();
  const countedFor = useRef('');
  const [state, setState] = useState<'quiet' | 'due' | 'open'>('quiet');

  useEffect(() => {
    // A token that is renewed is no new start, nor is a connection that comes back.
    if (countedFor.current === user) return;
    countedFor.current = user;
    setState('quiet');
    reviewPrompt.isDue().then((isDue) => {
      if (isDue && countedFor.current === user) setState('due');
    }, console.warn);
  }, [user]);

  /** Not in the middle of anything, such as a payment or a chat: only in the app's main places, with nothing open. */
  const openIfFree = useEffectEvent(() => {
    const isMainPlace = findRow(rowsOf('normal'), pathname)?.row.hasNavBar;
    if (isMainPlace && ModalStore.isEveryIdle && !hasOverlay()) setState('open');
  });
  useEffect(() => {
    if (state !== 'due') return undefined;
    const timer = setInterval(() => openIfFree(), WAIT_MS);
    return () => clearInterval(timer);
  }, [state]);

  return <Suspense>{state === 'open' && <ReviewDialog onClose={() => setState('quiet')} />}</Suspense>;
});

export default AppReview;
