/** Parameters for the app that aren't part of a page's address. Some are secret tokens. */
const APP_PARAMETERS =
  /^(utm_\w+|aff_\w+|experiment_\w+|post_title|post_referrer|trk|promo_code|promotions|referrer_id|token_referrer|(verify_)?token)$/;

/** Parameters that pages use as well, so they stay in the address. */
const SHARED_PARAMETERS = ['email', 'sharing_request_id', 'tag', 'channel', 'ab'];

export const hasAppParameters = (query: string): boolean =>
  [...new URLSearchParams(query).keys()].some(
    (name) => APP_PARAMETERS.test(name) || SHARED_PARAMETERS.includes(name),
  );

/** Removes the parameters for the app from an address, so that it can be opened again later. */
export function withoutAppParameters(path: string): string {
  const { pathname, searchParams, hash } = new URL(path, window.location.origin);
  const names = [...searchParams.keys()].filter((name) => APP_PARAMETERS.test(name));
  if (names.length === 0) return path;
  for (const name of names) searchParams.delete(name);
  const query = searchParams.toString();
  return pathname + (query && `?${query}`) + hash;
}

export const JOIN_REQUESTS_PATH = '/feed/requests';
