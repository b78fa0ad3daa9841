/*
 * Runs the queries of links through parseAttributionParams and landingOf and compares the
 * resulting redirect. The cases follow the order of priority in landingOf: join request, partner
 * page, existing referrer, campaign. The sandbox answers the referrer check, so an existing, an
 * unknown and a failing referrer can each be tried.
 */
import { describe, expect, it } from 'vitest';
import { settings } from '@/services/settings';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { landingOf } from './landing';
import { parseAttributionParams } from './parseAttributionParams';

const SITE = settings.PUBLIC_SITE;
/**
 * The tag has to be viral_loop, since isReferrerValid returns false for others without sending a
 * request.
 */
const referralBy = (id: number | string) => `tag=viral_loop&channel=link&referrer_id=${id}`;

describe('The redirect of a link', () => {
  const sandbox = useSandbox();
  const landing = (query: string) => landingOf(parseAttributionParams(query));

  // Each row holds a label, a query and the expected outcome, where an empty object means no
  // redirect. Expected site addresses list the utm values in the parser's order, so utm_content
  // precedes utm_url even if the link has them the other way round. An empty page name still adds
  // one empty path part, which gives it//.
  it.each([
    ['an ordinary address', 'tab=1', {}],
    ['a campaign', 'utm_source=x&utm_content=spring', {}],
    ['a campaign for new users', 'utm_content=go-signup', { open: '/sign-up' }],
    ['the free-for-ever campaign', 'utm_content=promo-gratis', { open: '/free4ever' }],
    ['a campaign with both tags, sign-up first', 'utm_content=signup-gratis', { open: '/sign-up' }],
    ['the site', 'utm_url=home&utm_term=a+b', { leave: `${SITE}it/?utm_url=home&utm_term=a+b` }],
    ['the site in Spanish', 'utm_url=home&utm_lang=es', { leave: `${SITE}es/?utm_url=home&utm_lang=es` }],
    [
      'a page of the site',
      'utm_url=landing&utm_content=spring/sale',
      { leave: `${SITE}it/spring/sale/?utm_content=spring%2Fsale&utm_url=landing` },
    ],
    ['a page without a name', 'utm_url=landing', { leave: `${SITE}it//?utm_url=landing` }],
    ['a partner', 'aff_landing=partner.example/offer', { leave: 'https://partner.example/offer/' }],
    ['an unknown host', 'aff_landing=evil.example', {}],
    ['a partner host as user name', 'aff_landing=https://partner.example@evil.example', {}],
    ['a host that ends like a partner', 'aff_landing=notpartner.example', {}],
    [
      'a full partner address, before the campaign',
      `aff_landing=${encodeURIComponent('https://www.partner.example/?a=b')}&utm_content=signup`,
      { leave: 'https://www.partner.example/?a=b' },
    ],
    ['a script for a partner', 'aff_landing=javascript:alert(1)//https://x', {}],
    [
      'a join request, with the highest priority',
      'sharing_request_id=77&aff_landing=x.example',
      { open: '/feed/requests' },
    ],
    ["a referrer that doesn't exist", `${referralBy(999_999)}&utm_content=signup`, { open: '/sign-up' }],
    ['a referrer with a path to another endpoint', referralBy('../../hasPromoTokenToUse'), {}],
  ])('%s', async (_link, query, outcome) => {
    expect(await landing(query)).toEqual(outcome);
  });

  it("stays on the public site, whatever the link's parameters contain", async () => {
    const outcome = await landing(
      'utm_url=landing&utm_lang=../../%2F%2Fevil.example&utm_content=../../../admin',
    );
    // The URL constructor resolves dot segments, so a part that climbs out of the site's path
    // shows up here, which comparing the raw string would miss. A missing redirect fails as well,
    // because an empty string is no valid address.
    expect(new URL(outcome.leave ?? '').href.startsWith(SITE)).toBe(true);
  });

  it('opens the page for invited users if the referrer exists', async () => {
    const id = sandbox.state.accounts[0]?.id ?? 0;
    expect(await landing(referralBy(id))).toEqual({ leave: `${SITE}landing-viral-loop/` });
  });

  it("stays in the app if the referrer can't be checked", async () => {
    const id = sandbox.state.accounts[0]?.id ?? 0;
    // The account exists, so without this fault the referral would win, as in the test above. With
    // it, the campaign decides.
    sandbox.fault({ path: `/mv-retention/retention/referral_promo/isReferrerIdValid/${id}`, status: 500 });
    expect(await landing(`${referralBy(id)}&utm_content=signup`)).toEqual({ open: '/sign-up' });
  });
});
