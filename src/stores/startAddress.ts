import { settings } from '@/services/settings';

let address: string | undefined;

/** Notes the path and the query that the page was opened with, as the router counts them. */
export function captureStartAddress(): void {
  const { pathname, search } = window.location;
  const base = settings.BASENAME.replace(/\/$/, '');
  address = (pathname.startsWith(base) ? pathname.slice(base.length) || '/' : pathname) + search;
}

/** Answers once a start: a tree that is mounted again after a crash opens no new address. */
export function takeStartAddress(): string | undefined {
  const taken = address;
  address = undefined;
  return taken;
}

// The entry loads this module first, before a router can redirect.
captureStartAddress();
