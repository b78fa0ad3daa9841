import { type Middleware, unstable_serialize, useSWRConfig } from 'swr';

/** React may draw a failed screen a second time before it gives up; that is no new attempt. */
const SAME_ATTEMPT_MS = 500;

const firstShown = new WeakMap<object, number>();

function isOfEarlierAttempt(failure: unknown): boolean {
  if (typeof failure !== 'object' || failure === null) return false;
  const since = firstShown.get(failure) ?? Date.now();
  firstShown.set(failure, since);
  return Date.now() - since > SAME_ATTEMPT_MS;
}

/**
 * The cache keeps the failure of a suspending hook for good, so that its screen would fail at every new attempt
 * without a request. Here whoever tries again asks the service again.
 */
export const freshAfterFailure: Middleware = (useNext) => (key, fetcher, options) => {
  const { cache } = useSWRConfig();
  if (options.suspense) {
    const stored = unstable_serialize(key);
    const entry = cache.get(stored);
    if (entry?.data === undefined && isOfEarlierAttempt(entry?.error)) cache.delete(stored);
  }
  return useNext(key, fetcher, options);
};
