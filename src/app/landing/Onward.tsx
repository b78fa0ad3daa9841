import { useEffect } from 'react';
import { useLocation } from 'react-router';
import { LandingStore } from '@/stores/LandingStore';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';

/** Stands at every address that shows nothing to a signed-in user, such as the log-in. */
export function Onward() {
  const { pathname } = useLocation();
  useEffect(() => LandingStore.goOn(pathname), [pathname]);
  return <TopProgressBar />;
}
