import { settings } from '@/services/settings';
import { linkSecrets } from '@/stores/linkSecrets';

let address: string | undefined;
let tracked: string | undefined;

/** Notes the path and the query that the page was opened with, as the router counts them. What is secret shows no longer. */
export function captureStartAddress(): void {
  const { pathname, search, hash } = window.location;
  const base = pathname.startsWith(settings.BASENAME) ? settings.BASENAME : '';
  // Some links arrive with their "&" written as an HTML entity.
  const query = search.replaceAll('amp;', '');
  address = linkSecrets.hide((pathname.slice(base.length) || '/') + query);
  // The router knows the app's folder only with the "/" after it.
  if (base + address !== pathname + search) {
    window.history.replaceState(window.history.state, '', base + address + hash);
  }
  tracked = new URLSearchParams(query).get('trk') ? window.location.href.split('#')[0] : undefined;
}

/** The link in full by which somebody has come, if it names in "trk" what is to be reported of it. */
export const trackedLink = (): string | undefined => tracked;

/** Answers once a start: a tree that is mounted again after a crash opens no new address. */
export function takeStartAddress(): string | undefined {
  const taken = address;
  address = undefined;
  return taken;
}

// The entry loads this module first, before a router can redirect.
captureStartAddress();
