import { useLayoutEffect } from 'react';
import { createPath, useLocation } from 'react-router';
import { isAskedFor } from '@/device/pageTrail';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { LandingStore } from '@/stores/LandingStore';

/** Leads to a page that comes first. The address that was asked for is kept for afterwards. */
export function Detour({ to }: { to: string }) {
  const address = createPath(useLocation());
  // Before the redirect below makes another page of it.
  useLayoutEffect(() => {
    if (isAskedFor()) LandingStore.remember(address);
  }, [address]);
  return <RouterRedirect to={to} />;
}
