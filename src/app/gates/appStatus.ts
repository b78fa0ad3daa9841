import { withQuery } from '@/lib/address';

const TIMEOUT_MS = 8000;

interface AppStatus {
  status?: string;
}

/**
 * Adds a cache buster after back navigation. Otherwise the browser would reuse the cached response, and send
 * users who return from the maintenance page back there forever.
 */
function freshAddress(address: string): string {
  const [navigation] = performance.getEntriesByType('navigation');
  return Object(navigation).type === 'back_forward' ? withQuery(address, { t: Date.now() }) : address;
}

/** Fetches the status file. If the request fails, the status is ERROR and the app starts anyway. */
export async function fetchAppStatus(address: string): Promise<AppStatus> {
  if (!address) return {};
  try {
    const reply = await fetch(freshAddress(address), { signal: AbortSignal.timeout(TIMEOUT_MS) });
    return Object(await reply.json());
  } catch (error) {
    console.error('Error loading app.json', error);
    return { status: 'ERROR' };
  }
}
