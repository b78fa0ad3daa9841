import { useLayoutEffect } from 'react';
import { createPath, useLocation } from 'react-router';
import { isForwardNavigation } from '@/device/historyEntries';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { LandingStore } from '@/stores/LandingStore';

/** Leads to a page that comes first. The address that was asked for is kept for afterwards. */
export function Detour({ to }: { to: string }) {
  const address = createPath(useLocation());
  // Before the redirect below makes another page of it.
  useLayoutEffect(() => {
    if (isForwardNavigation()) LandingStore.remember(address);
  }, [address]);
  return <RouterRedirect to={to} />;
}
