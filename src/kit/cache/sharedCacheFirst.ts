import { useMemo } from 'react';
import type { Middleware, SWRConfiguration } from 'swr';
import { sharedCache } from '@/services/sharedCache';

/** Data that a store has loaded within this time aren't requested again. */
const FRESH_MS = 10_000;

function settingsFor(key: unknown, dedupingInterval = 0): SWRConfiguration {
  const shared = typeof key === 'string' ? sharedCache.get(key) : undefined;
  if (!shared) return {};
  const isOld = Date.now() - shared.cachedAt > Math.max(FRESH_MS, dedupingInterval);
  return { fallbackData: shared.data, ...(!isOld && { revalidateOnMount: false, revalidateIfStale: false }) };
}

/**
 * SWR middleware that shows the data of a store immediately. It requests them again only if they are older
 * than 10 s and the hook's `dedupingInterval`.
 */
export const sharedCacheFirst: Middleware = (useNext) => (key, fetcher, options) => {
  const { dedupingInterval } = options;
  const settings = useMemo(() => settingsFor(key, dedupingInterval), [key, dedupingInterval]);
  return useNext(key, fetcher, { ...options, ...(settings as typeof options) });
};
