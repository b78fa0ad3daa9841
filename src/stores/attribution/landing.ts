import { address } from '@/lib/address';
import { parseUrl } from '@/lib/parseUrl';
import { settings } from '@/services/settings';
import type { AttributionRecord, Utm } from './AttributionRecord';
import { isReferrerValid } from './isReferrerValid';
import { JOIN_REQUESTS } from './linkParameters';

/** Where a link leads instead of the screen of its own path: to another screen, or out of the app. */
interface Landing {
  open?: string;
  leave?: string;
}

const SECURE = 'https://';

/** Anybody can write a link to the app: it leads no further than to the operator and its partners. */
const isPartner = (host: string): boolean =>
  [new URL(settings.PUBLIC_SITE).host, ...settings.PARTNER_HOSTS.split(/\s+/)].some(
    (known) => known && (host === known || host.endsWith(`.${known}`)),
  );

function affiliatePage(landing: string | null): string | undefined {
  if (!landing) return undefined;
  const page = landing.startsWith(SECURE) ? landing : `${SECURE}${landing}/`;
  return isPartner(parseUrl(page)?.host ?? '') ? page : undefined;
}

/** A page of the public web site. What the link says about it stays inside its own part of the address. */
function publicPage(utm: Utm, content?: string): string {
  const parts = [utm.utm_lang ?? 'it', ...(content?.split('/') ?? [])];
  const path = parts
    .map((part) => address`/${part}`)
    .join('')
    .slice(1);
  return `${settings.PUBLIC_SITE}${path}/?${new URLSearchParams({ ...utm })}`;
}

function campaignLanding(utm: Utm): Landing {
  const { utm_url: url, utm_content: content = '' } = utm;
  if (url === 'home') return { leave: publicPage(utm) };
  if (url === 'landing') return { leave: publicPage(utm, content) };
  if (content.includes('signup')) return { open: '/sign-up' };
  return content.includes('gratis') ? { open: '/free4ever' } : {};
}

/** The one place that a link asks for. Whether its referrer is a real one is asked only when that matters. */
export async function landingOf({
  sharingRequestId,
  affiliate,
  referral,
  utm,
}: AttributionRecord): Promise<Landing> {
  if (sharingRequestId) return { open: JOIN_REQUESTS };
  const partner = affiliatePage(affiliate.aff_landing);
  if (partner) return { leave: partner };
  if (await isReferrerValid(referral)) return { leave: `${settings.PUBLIC_SITE}landing-viral-loop/` };
  return campaignLanding(utm);
}
