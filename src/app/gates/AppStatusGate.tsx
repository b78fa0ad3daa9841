import { type ReactNode, useEffect, useState } from 'react';
import { settings } from '@/services/settings';
import { openExternal } from '@/stores/openExternal';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { fetchAppStatus } from './appStatus';

/** The operator's file is asked for no more often. */
const SHORTEST_PAUSE_MS = 8000;

/** Holds the app back until it is known to be open, and sends everybody to the maintenance page when it is closed. */
export function AppStatusGate({ children }: { children: ReactNode }) {
  const [isKnown, setKnown] = useState(false);

  useEffect(() => {
    let lastAsked: number | undefined;
    const ask = async () => {
      const now = performance.now();
      // The first answer starts the app, also in a tab that nobody looks at yet.
      const canWait = lastAsked !== undefined && (document.hidden || now - lastAsked < SHORTEST_PAUSE_MS);
      if (canWait) return;
      lastAsked = now;
      const { status } = await fetchAppStatus(settings.STATUS_FILE);
      if (status === 'DOWN') openExternal(settings.MAINTENANCE_PAGE || `${settings.BASENAME}/500.html`);
      // A file that says so keeps everybody waiting.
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
