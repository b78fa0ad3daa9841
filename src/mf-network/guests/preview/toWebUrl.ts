import { parseUrl } from '@/lib/parseUrl';

/**
 * Completes the URL of a link typed by a user, often without "https://". Returns undefined for invalid links
 * and for schemes other than HTTP(S).
 */
export function toWebUrl(link: string): string | undefined {
  // Digits after the colon are a port, not part of a scheme.
  const [, scheme] = /^([a-z][a-z\d+.-]*):(?!\d)/i.exec(link) ?? [];
  if (scheme && !/^https?$/i.test(scheme)) return undefined;
  const url = scheme ? link : `https://${link.replace(/^\/+/, '')}`;
  return parseUrl(url) ? url : undefined;
}
