import { useMemo } from 'react';
import type { Middleware, SWRConfiguration } from 'swr';
import { sharedCache } from '@/services/sharedCache';

/** What a store has loaded a moment ago needs no second question. */
const FRESH_MS = 10_000;

function settingsFor(key: unknown, goodForMs = 0): SWRConfiguration {
  const shared = typeof key === 'string' ? sharedCache.get(key) : undefined;
  if (!shared) return {};
  const isOld = Date.now() - shared.since > Math.max(FRESH_MS, goodForMs);
  return { fallbackData: shared.data, ...(!isOld && { revalidateOnMount: false, revalidateIfStale: false }) };
}

/** Shows at once what a store has loaded, and asks only when that was some time ago: longer than the hook shares an answer. */
export const sharedCacheFirst: Middleware = (useNext) => (key, fetcher, options) => {
  const { dedupingInterval } = options;
  const settings = useMemo(() => settingsFor(key, dedupingInterval), [key, dedupingInterval]);
  return useNext(key, fetcher, { ...options, ...(settings as typeof options) });
};
