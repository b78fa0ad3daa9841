import { withQuery } from '@/lib/address';

const ANSWER_LIMIT_MS = 8000;

interface AppStatus {
  status?: string;
}

/**
 * A browser that goes back fills the page with the answers of that time. Whoever comes back from the maintenance page
 * would be sent there again, for good.
 */
function freshAddress(address: string): string {
  const [navigation] = performance.getEntriesByType('navigation');
  return Object(navigation).type === 'back_forward' ? withQuery(address, { t: Date.now() }) : address;
}

/** Asks the operator's status file whether the app is open. Whatever goes wrong with the file, the app runs. */
export async function fetchAppStatus(address: string): Promise<AppStatus> {
  if (!address) return {};
  try {
    const reply = await fetch(freshAddress(address), { signal: AbortSignal.timeout(ANSWER_LIMIT_MS) });
    return Object(await reply.json());
  } catch (error) {
    console.error('Error loading app.json', error);
    return { status: 'ERROR' };
  }
}
