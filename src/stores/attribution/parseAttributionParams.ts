/*
 * Turns the query of a link into an AttributionRecord. A parameter that is missing becomes null,
 * except in the referral and utm groups, where omitEmpty leaves its key out. The result also
 * depends on the clock and on document.referrer, so two calls with the same query can differ.
 */
import type { AttributionRecord } from './AttributionRecord';

/**
 * Filters by truthiness, so an empty utm_source= is dropped like a missing one. An array is truthy
 * even if it holds just an empty string, so promotions= stays as a list with one empty entry. The
 * cast is needed because Object.fromEntries loses the key types.
 */
function omitEmpty<T extends object>(record: T): { [Name in keyof T]?: NonNullable<T[Name]> } {
  return Object.fromEntries(Object.entries(record).filter(([, value]) => value)) as never;
}

export function parseAttributionParams(query: string): AttributionRecord {
  const parameters = new URLSearchParams(query);
  const get = (name: string) => parameters.get(name);
  return {
    email: get('email'),
    token: get('token'),
    verifyToken: get('verify_token'),
    sharingRequestId: get('sharing_request_id'),
    promo: {
      source: get('utm_source'),
      medium: get('utm_medium'),
      content: get('utm_content'),
      url: get('utm_url'),
      lang: get('utm_lang'),
      page: get('utm_page'),
      term: get('utm_term'),
      campaign: get('utm_campaign'),
    },
    referral: omitEmpty({
      tag: get('tag'),
      channel: get('channel'),
      referrer_id: get('referrer_id'),
      promotions: get('promotions')?.split(','),
      promoCode: get('promo_code'),
    }),
    utm: omitEmpty({
      utm_source: get('utm_source'),
      utm_medium: get('utm_medium'),
      utm_content: get('utm_content'),
      utm_url: get('utm_url'),
      utm_lang: get('utm_lang'),
      utm_page: get('utm_page'),
      utm_term: get('utm_term'),
      utm_campaign: get('utm_campaign'),
    }),
    affiliate: {
      aff_click_id: get('aff_click_id'),
      aff_provider: get('aff_provider'),
      aff_landing: get('aff_landing'),
    },
    post: { title: get('post_title'), admin: get('post_referrer'), token: get('token_referrer') },
    ab: { ab: get('ab'), abTime: new Date().toISOString(), referrer: document.referrer },
    experiment: { name: get('experiment_name'), variant: get('experiment_variant') },
  };
}
