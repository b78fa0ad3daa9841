import { address } from '@/lib/address';
import { retentionClient } from './clients';

/** Tells the promotions service what somebody has done, such as "click". */
export const trackAction = (action: string, what: object) =>
  retentionClient.post(address`/tracks/actions/${action}`, what);

/** Somebody follows a partner's link. Nobody waits for the report. */
export function trackClick(link: string): void {
  void trackAction('click', { type: window.location.href, link, at: new Date() });
}
