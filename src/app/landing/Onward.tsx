import { useEffect } from 'react';
import { LandingStore } from '@/stores/LandingStore';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';

/** Stands at every address that shows nothing to a signed-in user, such as the log-in. */
export function Onward() {
  useEffect(() => LandingStore.goOn(), []);
  return <TopProgressBar />;
}
