import { observer } from 'mobx-react-lite';
import { Suspense, useEffect, useState } from 'react';
import { useLocation } from 'react-router';
import { queuePrompt } from '@/device/promptQueue';
import { lazyScreen } from '@/kit/lazyScreen';
import { sleep } from '@/lib/sleep';
import { userOf } from '@/services/session';
import { AuthStore } from '@/stores/auth/AuthStore';
import { reviewPrompt } from './reviewPrompt';

const ReviewDialog = lazyScreen(() => import('./ReviewDialog'));

/** The prompt queue adds another second before the dialog opens. */
const WAIT_MS = 4000;

/**
 * Asks the user for a rating of the app from time to time. Only rendered in the native app for signed-in
 * users.
 */
const AppReview = observer(function AppReview() {
  const userId = userOf(AuthStore.token);
  const { pathname } = useLocation();
  const [isOpen, setOpen] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once per signed-in user, not for each renewed token
  useEffect(() => {
    let isCurrent = true;
    let cancelPrompt = () => {};
    const schedulePrompt = async () => {
      if (!(await reviewPrompt.isDue())) return;
      await sleep(WAIT_MS);
      if (!isCurrent) return;
      cancelPrompt = queuePrompt('app review', { prepare: ReviewDialog.preload, open: () => setOpen(true) });
    };
    schedulePrompt().catch(console.warn);
    return () => {
      isCurrent = false;
      cancelPrompt();
      setOpen(false);
    };
  }, [userId]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: closes the dialog on navigation
  useEffect(() => () => setOpen(false), [pathname]);

  return <Suspense>{isOpen && <ReviewDialog onClose={() => setOpen(false)} />}</Suspense>;
});

export default AppReview;
