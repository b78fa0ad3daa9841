import { navigateFromPage } from '@/device/backHandlers';
import { parseUrl } from '@/lib/parseUrl';
import { settings } from '@/services/settings';

function isSafe(url: string): boolean {
  const { protocol, origin } = parseUrl(url, window.location.origin) ?? {};
  const ownOrigins = [window.location.origin, new URL(settings.PUBLIC_SITE).origin];
  // Blob URLs have the origin of the page that created them, whatever they contain.
  return protocol === 'https:' || (protocol !== 'blob:' && ownOrigins.includes(origin ?? ''));
}

/** Opens a URL outside the app. Returns false if it isn't safe. Use this instead of `location.assign`. */
export function openExternal(url: string): boolean {
  if (!isSafe(url)) return false;
  void navigateFromPage(() => window.location.assign(url));
  return true;
}
