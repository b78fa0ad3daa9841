import { type ReactNode, useEffect, useState } from 'react';
import { settings } from '@/services/settings';
import { openExternal } from '@/stores/openExternal';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { fetchAppStatus } from './appStatus';

const MIN_INTERVAL_MS = 8000;

/**
 * Renders the app after the first check of the status file. During maintenance, leads to the maintenance
 * page.
 */
export function AppStatusGate({ children }: { children: ReactNode }) {
  const [isAvailable, setAvailable] = useState(false);

  useEffect(() => {
    let lastCheck: number | undefined;
    const check = async () => {
      const now = performance.now();
      // The first check also runs in hidden tabs.
      const isSkipped = lastCheck !== undefined && (document.hidden || now - lastCheck < MIN_INTERVAL_MS);
      if (isSkipped) return;
      lastCheck = now;
      const { status } = await fetchAppStatus(settings.STATUS_FILE);
      if (status === 'DOWN') openExternal(settings.MAINTENANCE_PAGE || `${settings.BASENAME}/500.html`);
      // The status LOADING keeps the loading bar until a later check.
      if (status !== 'LOADING') setAvailable(true);
    };
    void check();
    const events = ['online', 'focus', 'visibilitychange'];
    for (const event of events) window.addEventListener(event, check);
    return () => {
      for (const event of events) window.removeEventListener(event, check);
    };
  }, []);

  return isAvailable ? children : <TopProgressBar />;
}
