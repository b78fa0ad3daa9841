import { JsonStorage } from '@/device/jsonStorage';
import { network } from '@/device/network';
import { isConnectionSlow } from './connectionSpeed';

const NEXT_PROBE_KEY = 'Network.timeout';
const SETTLING_MS = 5000;
const PERIOD_MS = 300_000;

/** When the first probe after a start is due, so that quick restarts don't probe again and again. */
async function msUntilFirstProbe(): Promise<number> {
  const due = await JsonStorage.get(NEXT_PROBE_KEY).catch(() => null);
  const left = Number(due) - Date.now();
  // A time further ahead was never stored by this app: the clock has changed, or the value is damaged.
  if (left > SETTLING_MS && left <= PERIOD_MS) return left;
  JsonStorage.set(NEXT_PROBE_KEY, Date.now() + PERIOD_MS).catch(console.warn);
  return SETTLING_MS;
}

interface Listener {
  onConnected: (connected: boolean) => void;
  /** Called after every probe that found the connection slow. */
  onSlow: () => void;
}

/** Follows the network status and, while the device is online, times the connection now and then. Gives the way to stop. */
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
