import { JsonStorage } from '@/device/jsonStorage';
import { network } from '@/device/network';
import { isConnectionSlow } from './connectionSpeed';

const NEXT_PROBE_KEY = 'Network.timeout';
const SETTLING_MS = 5000;
const PERIOD_MS = 300_000;

/**
 * Delay of the first probe after a start. Stored on the device, so that quick restarts don't probe each time.
 */
async function msUntilFirstProbe(): Promise<number> {
  const due = await JsonStorage.get(NEXT_PROBE_KEY).catch(() => null);
  const left = Number(due) - Date.now();
  // Values too far in the future are invalid: the clock has changed, or the record is damaged.
  if (left > SETTLING_MS && left <= PERIOD_MS) return left;
  JsonStorage.set(NEXT_PROBE_KEY, Date.now() + PERIOD_MS).catch(console.warn);
  return SETTLING_MS;
}

interface Listener {
  onConnected: (connected: boolean) => void;
  /** Called after each probe with a slow result. */
  onSlow: () => void;
}

/**
 * Reports changes of the network status, and measures the connection speed regularly while online. Returns a
 * function that stops it.
 */
export function watchConnection({ onConnected, onSlow }: Listener): () => void {
  let isStopped = false;
  let isOnline = true;
  let wasSlow = false;
  let repeating: ReturnType<typeof setInterval>;
  const waiting = new Set<ReturnType<typeof setTimeout>>();

  async function probe(): Promise<void> {
    if (!isOnline) return;
    const isSlow = await isConnectionSlow();
    if (isStopped || isSlow === undefined) return;
    if (isSlow !== wasSlow) repeat();
    wasSlow = isSlow;
    if (isSlow) onSlow();
  }

  function repeat(): void {
    clearInterval(repeating);
    repeating = setInterval(probe, PERIOD_MS);
  }

  function probeIn(ms: number): void {
    if (isStopped) return;
    const timer = setTimeout(() => {
      waiting.delete(timer);
      void probe();
    }, ms);
    waiting.add(timer);
  }

  const stopFollowing = network.follow((isConnected) => {
    isOnline = isConnected;
    onConnected(isConnected);
    probeIn(SETTLING_MS);
  });
  void msUntilFirstProbe().then(probeIn);
  repeat();

  return () => {
    isStopped = true;
    clearInterval(repeating);
    for (const timer of waiting) clearTimeout(timer);
    stopFollowing();
  };
}
