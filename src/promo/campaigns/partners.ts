import { parseUrl } from '@/lib/parseUrl';
import { regexTable } from '@/lib/regexTable';
import { lazySettings } from '@/services/lazySettings';
import { remoteSettings } from '@/services/remoteSettings';

interface Banner {
  link?: string;
  image?: string;
}

interface BySize<Value> {
  mobile?: Value;
  desktop?: Value;
}

interface Partners {
  streaming?: {
    offer?: string;
    /** Picture for the card in the feeds. */
    card?: string;
    /** URL of the partner's tracking pixel, which counts views of the card. */
    impression?: string;
    banners?: BySize<Banner>;
    /** By country: pictures for users with an ad blocker. */
    plain?: Record<string, BySize<string>>;
  };
  vpn?: { offer?: string; card?: string; logo?: string };
  crowdfunding?: { logo?: string };
}

/** Partners' offers, from a setting of the build. */
export const partners: Partners = remoteSettings.json<Partners>(lazySettings, 'PARTNERS', {});

/**
 * Returns the absolute URL of an external page, with additional query parameters. Returns undefined if the
 * link is invalid.
 */
export function externalUrl(link: unknown, parameters: Record<string, string> = {}): string | undefined {
  const url = typeof link === 'string' && link && parseUrl(link, window.location.origin);
  if (!url) return undefined;
  for (const [name, value] of Object.entries(parameters)) url.searchParams.set(name, value);
  return regexTable.link.test(url.href) ? url.href : undefined;
}
