import { navigateFromPage } from '@/device/backHandlers';
import { parseUrl } from '@/lib/parseUrl';
import { settings } from '@/services/settings';

/** An address that the browser may go to: secure, or of an origin that is ours by the build's settings. */
function isSafe(address: string): boolean {
  const { protocol, origin } = parseUrl(address, window.location.origin) ?? {};
  const ownOrigins = [window.location.origin, new URL(settings.PUBLIC_SITE).origin];
  // A "blob:" address has the origin of the page that made it, whatever is in it.
  return protocol === 'https:' || (protocol !== 'blob:' && ownOrigins.includes(origin ?? ''));
}

/** Leads the browser out of the app. The one way to do so; gives false for an address that is not safe. */
export function openExternal(address: string): boolean {
  if (!isSafe(address)) return false;
  void navigateFromPage(() => window.location.assign(address));
  return true;
}
