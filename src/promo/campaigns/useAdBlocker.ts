import { useEffect, useState } from 'react';
import { lazySettings } from '@/services/lazySettings';
import { settings } from '@/services/settings';

const isReached = (address: string): Promise<boolean> =>
  fetch(address, { mode: 'no-cors', cache: 'no-store' }).then(
    () => true,
    () => false,
  );

/** An ad blocker keeps one file away, a lost connection all of them. */
async function findAdBlocker(): Promise<boolean> {
  const { AD_BAIT } = lazySettings;
  const { PROBE_IMAGE } = settings;
  if (!AD_BAIT || (await isReached(AD_BAIT))) return false;
  return !PROBE_IMAGE || isReached(PROBE_IMAGE);
}

/** What was found last holds until the next answer: an advert that comes late finds no place any more. */
let known: boolean | undefined;

/** Whether the browser keeps advertising away; undefined until that is known. */
export function useAdBlocker(): boolean | undefined {
  const [hasBlocker, setBlocker] = useState(known);
  useEffect(() => {
    void findAdBlocker().then((isFound) => {
      known = isFound;
      setBlocker(isFound);
    });
  }, []);
  return hasBlocker;
}
