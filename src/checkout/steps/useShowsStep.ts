import { useEffect, useState } from 'react';
import { useNavigate } from 'react-router';
import { canGoBack } from '@/device/backHandlers';
import { isBackNavigation } from '@/device/historyEntries';
import { PostStore } from '@/groups/PostStore';
import { useOnPageFocus } from '@/kit/hooks/useOnPageFocus';
import { address } from '@/lib/address';
import { NavigationStore } from '@/stores/NavigationStore';
import { CheckoutStore } from '../CheckoutStore';

/**
 * Whether a step of the checkout can show: `PostStore` holds the group of its address, and the page fits how the user stands
 * to it. If not, it leads to the group; on the way back the steps of a finished checkout are passed over. For observers.
 */
export function useShowsStep(id: string, isFitting: boolean): boolean {
  const navigate = useNavigate();
  const isBack = isBackNavigation();
  const isOver = isBack && PostStore.step === 'SUCCESS';
  const isThere = String(PostStore.id) === id;
  // An action that changes how the user stands also opens the next page.
  const isShown = isThere && ((isFitting && !isOver) || CheckoutStore.isBusy);
  const [ownPath] = useState(() => window.location.pathname);
  // Others may have taken the last slot since. What a press does asks by itself.
  useOnPageFocus(() => isThere && !CheckoutStore.isBusy && PostStore.look());

  useEffect(() => {
    // Until the next page can be shown, this one stays.
    if (isShown || window.location.pathname !== ownPath) return;
    if (isThere && isBack && canGoBack()) {
      navigate(-1);
      return;
    }
    if (isThere) PostStore.tellIfShut();
    NavigationStore.returnTo(address`/post/${id}`);
  }, [isShown, isThere, isBack, ownPath, id, navigate]);
  return isShown;
}
