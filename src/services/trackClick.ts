import { urlPath } from '@/lib/urls';
import { retentionClient } from './clients';

/** Reports an action, e.g. "click", to the promotions service. */
export const trackAction = (action: string, details: object) =>
  retentionClient.post(urlPath`/tracks/actions/${action}`, details);

export function trackClick(link: string): void {
  void trackAction('click', { type: window.location.href, link, at: new Date() });
}
