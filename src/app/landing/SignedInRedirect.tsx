import { useEffect } from 'react';
import { useLocation } from 'react-router';
import { LandingStore } from '@/stores/LandingStore';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';

/** Redirects signed-in users from pages that have no content for them, such as the log-in. */
export function SignedInRedirect() {
  const { pathname, key } = useLocation();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the user may open the same path again before the next page is rendered
  useEffect(() => LandingStore.redirectToTarget(pathname), [pathname, key]);
  return <TopProgressBar />;
}
