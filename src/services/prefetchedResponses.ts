/** Responses to the requests that `index.html` sends while the app's code is loading. */
export interface PrefetchedResponses {
  requestedAt: number;
  token: Promise<string | undefined>;
  /** Responses by URL. Undefined if the request failed. */
  responses: Map<string, Promise<Response | undefined>>;
}

declare global {
  interface Window {
    prefetchedResponses?: PrefetchedResponses;
  }
}

export const MAX_RESPONSE_AGE_MS = 10_000;

/**
 * Returns each prefetched response once, while it is fresh, and only to the user whose token requested it.
 */
export async function consumePrefetchedResponse(
  url: string,
  headers: Headers,
): Promise<Response | undefined> {
  const { prefetchedResponses: prefetched } = window;
  const response = prefetched?.responses.get(url);
  if (!prefetched || !response) return undefined;
  prefetched.responses.delete(url);
  const isFresh = performance.now() - prefetched.requestedAt < MAX_RESPONSE_AGE_MS;
  return isFresh && headers.get('Authorization') === `Bearer ${await prefetched.token}`
    ? response
    : undefined;
}

/** Removes the prefetched responses. Called when they may be out of date, such as after a change. */
export function clearPrefetchedResponses(): void {
  window.prefetchedResponses = undefined;
}
