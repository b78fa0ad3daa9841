import { useLayoutEffect } from 'react';
import { createPath, useLocation } from 'react-router';
import { isForwardNavigation } from '@/device/historyEntries';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { LandingStore } from '@/stores/LandingStore';

/** Redirects to an intermediate page, and stores the current address to return to later. */
export function Detour({ to }: { to: string }) {
  const currentUrl = createPath(useLocation());
  // Must run before the redirect below changes the history entry.
  useLayoutEffect(() => {
    if (isForwardNavigation()) LandingStore.setTarget(currentUrl);
  }, [currentUrl]);
  return <RouterRedirect to={to} />;
}
