import { useEffect } from 'react';
import { createPath, useLocation } from 'react-router';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { LandingStore } from '@/stores/LandingStore';

/** Leads to a page that comes first. The address that was asked for is kept for afterwards. */
export function Detour({ to, skipsWelcome = false }: { to: string; skipsWelcome?: boolean }) {
  const address = createPath(useLocation());
  useEffect(
    () => LandingStore.remember(address, skipsWelcome ? 'skipped' : 'first'),
    [address, skipsWelcome],
  );
  return <RouterRedirect to={to} />;
}
