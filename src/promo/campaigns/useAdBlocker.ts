import { useEffect, useState } from 'react';
import { lazySettings } from '@/services/lazySettings';
import { settings } from '@/services/settings';

const canReach = (url: string): Promise<boolean> =>
  fetch(url, { mode: 'no-cors', cache: 'no-store' }).then(
    () => true,
    () => false,
  );

/** An ad blocker blocks the bait file only. Without a connection, the probe image fails as well. */
async function findAdBlocker(): Promise<boolean> {
  const { AD_BAIT } = lazySettings;
  const { PROBE_IMAGE } = settings;
  if (!AD_BAIT || (await canReach(AD_BAIT))) return false;
  return !PROBE_IMAGE || canReach(PROBE_IMAGE);
}

/**
 * Result of the last check. Used until the next check is done, because adverts that load late have to wait.
 */
let lastResult: boolean | undefined;

/** Whether an ad blocker is active. Undefined until the first check is done. */
export function useAdBlocker(): boolean | undefined {
  const [hasBlocker, setBlocker] = useState(lastResult);
  useEffect(() => {
    void findAdBlocker().then((isFound) => {
      lastResult = isFound;
      setBlocker(isFound);
    });
  }, []);
  return hasBlocker;
}
