import { settings } from '@/services/settings';
import { linkSecrets } from '@/stores/linkSecrets';

let startUrl: string | undefined;
let trackedUrl: string | undefined;

/**
 * Stores path and query of the start URL without the base path, and removes secrets from the address bar.
 */
export function captureStartUrl(): void {
  const { pathname, search, hash } = window.location;
  const base = pathname.startsWith(settings.BASENAME) ? settings.BASENAME : '';
  // Some links arrive with their "&" HTML-escaped.
  const query = search.replaceAll('amp;', '');
  startUrl = linkSecrets.hide((pathname.slice(base.length) || '/') + query);
  // The router only matches the base path with a trailing slash.
  if (base + startUrl !== pathname + search) {
    window.history.replaceState(window.history.state, '', base + startUrl + hash);
  }
  trackedUrl = new URLSearchParams(query).get('trk') ? window.location.href.split('#')[0] : undefined;
}

/** Full start address, if it has a `trk` parameter and has to be reported. */
export const trackedLink = (): string | undefined => trackedUrl;

/** Returns the address only once, as the component that reads it can be mounted again. */
export function consumeStartUrl(): string | undefined {
  const url = startUrl;
  startUrl = undefined;
  return url;
}

// `main.tsx` imports this module first, before the router can redirect.
captureStartUrl();
