import { useEffect } from 'react';
import { useLocation } from 'react-router';
import { LandingStore } from '@/stores/LandingStore';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';

/** Redirects signed-in users from pages that have no content for them, such as the log-in. */
export function Onward() {
  const { pathname, key } = useLocation();
  // biome-ignore lint/correctness/useExhaustiveDependencies: somebody may ask for it again before the next page is there
  useEffect(() => LandingStore.goOn(pathname), [pathname, key]);
  return <TopProgressBar />;
}
