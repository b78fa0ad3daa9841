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
    /** Stands in the feeds. */
    card?: string;
    /** Tells the partner that somebody has seen the card. */
    impression?: string;
    banners?: BySize<Banner>;
    /** By country: pictures for who blocks advertising. */
    plain?: Record<string, BySize<string>>;
  };
  vpn?: { offer?: string; card?: string; logo?: string };
  /** Where people can buy a part of the company. */
  crowdfunding?: { logo?: string };
}

/** Offers of others, as the operator has set them. */
export const partners: Partners = remoteSettings.json<Partners>(lazySettings, 'PARTNERS', {});

/** The address of a page outside the app in full, with what else it is to be told; nothing when it can't be one. */
export function outsidePage(link: unknown, told: Record<string, string> = {}): string | undefined {
  const page = typeof link === 'string' && link && parseUrl(link, window.location.origin);
  if (!page) return undefined;
  for (const [name, value] of Object.entries(told)) page.searchParams.set(name, value);
  return regexTable.link.test(page.href) ? page.href : undefined;
}
