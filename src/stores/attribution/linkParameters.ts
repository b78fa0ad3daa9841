/** What a link tells the app besides its place. Some of it lets the reader act for somebody. */
const TOLD =
  /^(utm_\w+|aff_\w+|experiment_\w+|post_title|post_referrer|trk|promo_code|promotions|referrer_id|token_referrer|(verify_)?token)$/;

/** Words that places use too: they count only where something asks for them. */
const SHARED = ['email', 'sharing_request_id', 'tag', 'channel', 'ab'];

/** Whether there is anything to read for the app. */
export const isTelling = (query: string): boolean =>
  [...new URLSearchParams(query).keys()].some((name) => TOLD.test(name) || SHARED.includes(name));

/** The place alone, to come back to it: the rest was for the first visit, and no secret is kept. */
export function placeOf(path: string): string {
  const { pathname, searchParams, hash } = new URL(path, window.location.origin);
  const names = [...searchParams.keys()].filter((name) => TOLD.test(name));
  if (names.length === 0) return path;
  for (const name of names) searchParams.delete(name);
  const query = searchParams.toString();
  return pathname + (query && `?${query}`) + hash;
}

/** Where a link about somebody's request to join leads. */
export const JOIN_REQUESTS = '/feed/requests';
