import { type ReactNode, useMemo, useSyncExternalStore } from 'react';
import { type Cache, SWRConfig } from 'swr';
import { initCache } from 'swr/_internal';
import { session, subjectOf } from '@/services/session';
import { sharedData } from '@/services/sharedData';
import type { Question } from '../microFrontend/ScreenRow';
import { cacheDefaults } from './cacheDefaults';
import { ask, firstAnswer } from './firstAnswer';
import { followSharedData } from './followSharedData';
import { sharedFirst } from './sharedFirst';

const currentOwner = (): string | undefined => subjectOf(session.token);

// Kept outside of React: a screen that suspends while it opens would get a new cache, and fetch, at every attempt.
const caches = new Map<string, Cache>();
const stopFollowing: (() => void)[] = [];
let owner = currentOwner();
session.onChange(() => {
  if (owner === currentOwner()) return;
  owner = currentOwner();
  caches.clear();
  for (const stop of stopFollowing.splice(0)) stop();
});

function cacheOf(name: string): Cache {
  const known = caches.get(name);
  if (known) return known;
  const cache: Cache = new Map();
  caches.set(name, cache);
  // Otherwise SWR would forget, with the last screen that closes, what it has just fetched.
  initCache(cache);
  stopFollowing.push(followSharedData(cache));
  return cache;
}

/** Hands the cache of a micro-frontend what was asked for before its code was there. After a change it is asked anew. */
export function takeAnswer(name: string, { path, fetcher, answer, askedAt }: Question): void {
  const { dedupingInterval = 0 } = cacheDefaults;
  const asked = sharedData.hasChanged(path.split('?')[0] ?? path, askedAt) ? [] : [answer];
  ask({ cache: cacheOf(name), key: path, fetcher: (key) => asked.pop() ?? fetcher(key), dedupingInterval });
}

/** The data cache of one micro-frontend. It outlives its screens, and starts empty for every other user. */
export function MicroFrontendCache({ name, children }: { name: string; children: ReactNode }) {
  const config = useMemo(
    () => ({ ...cacheDefaults, use: [sharedFirst, firstAnswer], provider: () => cacheOf(name) }),
    [name],
  );
  return (
    <SWRConfig key={useSyncExternalStore(session.onChange, currentOwner)} value={config}>
      {children}
    </SWRConfig>
  );
}
