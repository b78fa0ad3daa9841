import { useEffect, useState } from 'react';
import { useNavigate } from 'react-router';
import { canGoBack } from '@/device/backHandlers';
import { isBackNavigation } from '@/device/historyEntries';
import { PostStore } from '@/groups/PostStore';
import { useOnPageFocus } from '@/kit/hooks/useOnPageFocus';
import { urlPath } from '@/lib/urls';
import { NavigationStore } from '@/stores/NavigationStore';
import { CheckoutStore } from '../CheckoutStore';

/**
 * Returns whether to render a checkout step. Redirects to the group if `isAvailable` is false or `PostStore`
 * contains another group. Back navigation skips the steps of a finished checkout. The component must be an
 * observer.
 */
export function useStepGuard(id: string, isAvailable: boolean): boolean {
  const navigate = useNavigate();
  const isBack = isBackNavigation();
  const isFinished = isBack && PostStore.step === 'SUCCESS';
  const isLoaded = String(PostStore.id) === id;
  // While an action runs, the step stays: the action itself opens the next page.
  const isShown = isLoaded && ((isAvailable && !isFinished) || CheckoutStore.isBusy);
  const [initialPath] = useState(() => window.location.pathname);
  // Reloads the group, as its last slot may be taken by now. Actions check that themselves.
  useOnPageFocus(() => isLoaded && !CheckoutStore.isBusy && PostStore.refreshOnReturn());

  useEffect(() => {
    // The step stays mounted until the next page is rendered.
    if (isShown || window.location.pathname !== initialPath) return;
    if (isLoaded && isBack && canGoBack()) {
      navigate(-1);
      return;
    }
    if (isLoaded) PostStore.showWhyClosed();
    NavigationStore.returnTo(urlPath`/post/${id}`);
  }, [isShown, isLoaded, isBack, initialPath, id, navigate]);
  return isShown;
}
