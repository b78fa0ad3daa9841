import { sleep } from '@/lib/sleep';
import { fetchBilling } from '@/services/fetchers';
import { session, userOf } from '@/services/session';
import { ordersHaveChanged } from './ordersHaveChanged';
import { hasEnded, PAUSE_MS, type StoreOrderStatus, statusPath } from './StoreOrderStatus';

/** Five minutes: what takes longer shows with the next page that asks. */
const ROUNDS = 150;

const followed = new Set<string>();

/** Follows an order whose buyer is on another page by now: the whole app is to know as soon as it has ended. */
export async function followUnseen(uuid: string): Promise<void> {
  if (followed.has(uuid)) return;
  followed.add(uuid);
  const buyer = userOf(session.token);
  for (let round = 0; round < ROUNDS && userOf(session.token) === buyer; round++) {
    const order = await fetchBilling<StoreOrderStatus>(statusPath(uuid)).catch(() => undefined);
    if (hasEnded(order)) {
      ordersHaveChanged();
      break;
    }
    await sleep(PAUSE_MS);
  }
  followed.delete(uuid);
}
