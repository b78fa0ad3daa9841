import { type ReactNode, useMemo, useSyncExternalStore } from 'react';
import { type Cache, SWRConfig } from 'swr';
import { initCache } from 'swr/_internal';
import { session, subjectOf } from '@/services/session';
import { sharedCache } from '@/services/sharedCache';
import type { Prefetch } from '../microFrontend/ScreenRow';
import { cacheDefaults } from './cacheDefaults';
import { sharedCacheFirst } from './sharedCacheFirst';
import { requestEntry, stableSuspense } from './stableSuspense';
import { syncSharedCache } from './syncSharedCache';

const currentUserId = (): string | undefined => subjectOf(session.token);

// Cache of each micro-frontend by name. Not in React state: a screen that suspends during its first render
// loses its state, and would send the request again on every attempt.
const caches = new Map<string, Cache>();
const stopSyncFunctions: (() => void)[] = [];
let userId = currentUserId();
session.onChange(() => {
  if (userId === currentUserId()) return;
  userId = currentUserId();
  caches.clear();
  for (const stop of stopSyncFunctions.splice(0)) stop();
});

function cacheOf(name: string): Cache {
  const existing = caches.get(name);
  if (existing) return existing;
  const cache: Cache = new Map();
  caches.set(name, cache);
  // Keeps SWR from deleting recent responses when the last screen is unmounted.
  initCache(cache);
  stopSyncFunctions.push(syncSharedCache(cache));
  return cache;
}

/**
 * Adds a prefetched response to the cache of a micro-frontend. If the data have changed since the prefetch,
 * requests them again.
 */
export function addPrefetched(name: string, { path, fetcher, response, requestedAt }: Prefetch): void {
  const { dedupingInterval = 0 } = cacheDefaults;
  const unusedResponses = sharedCache.hasChanged(path.split('?')[0] ?? path, requestedAt) ? [] : [response];
  requestEntry({
    cache: cacheOf(name),
    key: path,
    fetcher: (key) => unusedResponses.pop() ?? fetcher(key),
    dedupingInterval,
  });
}

/**
 * SWR cache of one micro-frontend. Stays filled while the screens are unmounted, and is cleared when the user
 * changes.
 */
export function MicroFrontendCache({ name, children }: { name: string; children: ReactNode }) {
  const config = useMemo(
    () => ({ ...cacheDefaults, use: [sharedCacheFirst, stableSuspense], provider: () => cacheOf(name) }),
    [name],
  );
  return (
    <SWRConfig key={useSyncExternalStore(session.onChange, currentUserId)} value={config}>
      {children}
    </SWRConfig>
  );
}
