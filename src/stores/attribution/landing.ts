import { parseUrl } from '@/lib/parseUrl';
import { urlPath } from '@/lib/urls';
import { settings } from '@/services/settings';
import type { AttributionRecord, Utm } from './AttributionRecord';
import { isReferrerValid } from './isReferrerValid';
import { JOIN_REQUESTS_PATH } from './linkParameters';

/** Redirect of a link: `open` is a page of the app, `leave` an external one. */
interface Landing {
  open?: string;
  leave?: string;
}

const HTTPS = 'https://';

/** Anyone can create a link to the app, so it may only redirect to hosts of the operator and its partners. */
const isPartner = (host: string): boolean =>
  [new URL(settings.PUBLIC_SITE).host, ...settings.PARTNER_HOSTS.split(/\s+/)].some(
    (partnerHost) => partnerHost && (host === partnerHost || host.endsWith(`.${partnerHost}`)),
  );

function affiliatePage(landing: string | null): string | undefined {
  if (!landing) return undefined;
  const page = landing.startsWith(HTTPS) ? landing : `${HTTPS}${landing}/`;
  return isPartner(parseUrl(page)?.host ?? '') ? page : undefined;
}

/** Address of a page on the public site. Escapes the parts that come from the link. */
function publicPage(utm: Utm, content?: string): string {
  const parts = [utm.utm_lang ?? 'it', ...(content?.split('/') ?? [])];
  const path = parts
    .map((part) => urlPath`/${part}`)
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

/** Returns the redirect of a link. Checks the referrer only if nothing with a higher priority applies. */
export async function landingOf({
  sharingRequestId,
  affiliate,
  referral,
  utm,
}: AttributionRecord): Promise<Landing> {
  if (sharingRequestId) return { open: JOIN_REQUESTS_PATH };
  const partnerPage = affiliatePage(affiliate.aff_landing);
  if (partnerPage) return { leave: partnerPage };
  if (await isReferrerValid(referral)) return { leave: `${settings.PUBLIC_SITE}landing-viral-loop/` };
  return campaignLanding(utm);
}
