/** What the host page has asked for while the app's code was on its way. */
export interface PrefetchedResponses {
  askedAt: number;
  token: Promise<string | undefined>;
  /** By address. Nothing came of a reply that is undefined. */
  replies: Map<string, Promise<Response | undefined>>;
}

declare global {
  interface Window {
    earlyAnswers?: PrefetchedResponses;
  }
}

export const FRESH_MS = 10_000;

/** Gives each reply once, while it is fresh, and only to the user in whose name it was asked for. */
export async function takePrefetchedResponse(
  address: string,
  headers: Headers,
): Promise<Response | undefined> {
  const { earlyAnswers: early } = window;
  const reply = early?.replies.get(address);
  if (!early || !reply) return undefined;
  early.replies.delete(address);
  const isFresh = performance.now() - early.askedAt < FRESH_MS;
  return isFresh && headers.get('Authorization') === `Bearer ${await early.token}` ? reply : undefined;
}

/** Whoever changes something wants to read what holds afterwards. */
export function clearPrefetchedResponses(): void {
  window.earlyAnswers = undefined;
}
