import { type ReactNode, useEffect, useState } from 'react';
import { settings } from '@/services/settings';
import { openExternal } from '@/stores/openExternal';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { fetchAppStatus } from './appStatus';

/** Minimum time between two requests of the status file. */
const SHORTEST_PAUSE_MS = 8000;

/** Renders the app once the status file allows it. During maintenance, redirects to the maintenance page. */
export function AppStatusGate({ children }: { children: ReactNode }) {
  const [isKnown, setKnown] = useState(false);

  useEffect(() => {
    let lastAsked: number | undefined;
    const ask = async () => {
      const now = performance.now();
      // The first check also runs in hidden tabs.
      const canWait = lastAsked !== undefined && (document.hidden || now - lastAsked < SHORTEST_PAUSE_MS);
      if (canWait) return;
      lastAsked = now;
      const { status } = await fetchAppStatus(settings.STATUS_FILE);
      if (status === 'DOWN') openExternal(settings.MAINTENANCE_PAGE || `${settings.BASENAME}/500.html`);
      // The status LOADING keeps the loading bar until a later check.
      if (status !== 'LOADING') setKnown(true);
    };
    void ask();
    const returns = ['online', 'focus', 'visibilitychange'];
    for (const event of returns) window.addEventListener(event, ask);
    return () => {
      for (const event of returns) window.removeEventListener(event, ask);
    };
  }, []);

  return isKnown ? children : <TopProgressBar />;
}
