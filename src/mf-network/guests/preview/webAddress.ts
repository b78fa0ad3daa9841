import { parseUrl } from '@/lib/parseUrl';

/** Where a link leads that somebody has typed, often without "https://". Other schemes than the web's lead nowhere. */
export function webAddress(link: string): string | undefined {
  // A number after the colon is a port.
  const [, scheme] = /^([a-z][a-z\d+.-]*):(?!\d)/i.exec(link) ?? [];
  if (scheme && !/^https?$/i.test(scheme)) return undefined;
  const address = scheme ? link : `https://${link.replace(/^\/+/, '')}`;
  return parseUrl(address) ? address : undefined;
}
