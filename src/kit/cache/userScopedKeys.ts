import { use, useEffect, useMemo, useState } from 'react';
import type { BareFetcher, Key, Middleware } from 'swr';
import { cacheScope } from './cacheScope';

const SCOPE_TIME_LIMIT_MS = 15_000;

/** User ID for the keys of a hook. Changes only together with the hook's own key. */
function useScope(key: unknown, isSuspending: boolean | undefined): string | undefined {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new key uses the current scope
  const knownScope = useMemo(() => cacheScope.known, [key]);
  const [loadedScope, setLoadedScope] = useState<string>();

  useEffect(() => {
    if (!knownScope) cacheScope.whenReady().then(setLoadedScope);
  }, [knownScope]);

  return knownScope ?? loadedScope ?? (isSuspending ? use(cacheScope.whenReady()) : undefined);
}

function currentKey(key: Key): unknown {
  try {
    return typeof key === 'function' ? key() : key;
  } catch {
    // The key depends on data that haven't loaded yet.
    return undefined;
  }
}

function scopedKey(scope: string, key: Key): Key {
  if (typeof key === 'function') {
    const getKey = key as (...page: unknown[]) => Key;
    return ((...page: unknown[]) => scopedKey(scope, getKey(...page))) as Key;
  }
  return typeof key === 'string' && key ? `${scope}-${key}` : key;
}

/**
 * Replaces the fetcher while the user is unknown, as a response could be stored for the wrong user. Rejects
 * after a timeout.
 */
function waitForScope(): Promise<never> {
  return new Promise((_, fail) => {
    const timer = setTimeout(() => fail(new Error('Timeout')), SCOPE_TIME_LIMIT_MS);
    cacheScope.whenReady().then(() => clearTimeout(timer));
  });
}

function scopedFetcher<Data>(scope: string | undefined, fetcher: BareFetcher<Data>): BareFetcher<Data> {
  if (!scope) return waitForScope;
  const prefix = `${scope}-`;
  return (key: unknown) =>
    fetcher(typeof key === 'string' && key.startsWith(prefix) ? key.slice(prefix.length) : key);
}

/**
 * SWR middleware that prefixes the keys of the cache with the user's ID. Fetchers still get the plain key.
 */
export const userScopedKeys: Middleware = (useNext) => (key, fetcher, options) => {
  const plainKey = currentKey(key);
  if (typeof plainKey === 'object' && plainKey !== null) {
    throw new Error(
      'Arrays are not supported! If the array support is wanted then it can be added in MVCacheConfig file',
    );
  }
  const scope = useScope(plainKey, options.suspense);
  return useNext(scope ? scopedKey(scope, key) : key, fetcher && scopedFetcher(scope, fetcher), options);
};
