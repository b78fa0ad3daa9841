import type { Cache } from 'swr';
import { INFINITE_PREFIX, SWRGlobalState } from 'swr/_internal';
import { sharedCache } from '@/services/sharedCache';
import { cacheScope } from './cacheScope';

const isList = (key: string): boolean => key.startsWith(INFINITE_PREFIX);

/** Request path of a cache key, without the user's ID and the query. For a list, the path of its pages. */
function pathOf(key: string): string | undefined {
  const path = isList(key) ? key.slice(INFINITE_PREFIX.length) : key;
  const scope = `${cacheScope.known}-`;
  return (path.startsWith(scope) ? path.slice(scope.length) : path).split('?')[0];
}

/**
 * Updates an SWR cache when a store has loaded data, and when a change invalidates them. Returns a function
 * that stops it.
 */
export function syncSharedCache(cache: Cache): () => void {
  /**
   * Cache keys of a path, including those of mounted hooks without an entry. Pages come before their list, so
   * that the list reloads the pages that were just cleared.
   */
  const keysOf = (path: string): string[] => {
    const allKeys = new Set([...cache.keys(), ...Object.keys(SWRGlobalState.get(cache)?.[0] ?? {})]);
    const keys = [...allKeys].filter((key) => pathOf(key) === path);
    return [...keys.filter((key) => !isList(key)), ...keys.filter(isList)];
  };

  return sharedCache.listen({
    take(path, data) {
      const mutate = SWRGlobalState.get(cache)?.[4];
      for (const key of keysOf(path)) void mutate?.(key, data, { revalidate: false });
    },
    drop(path) {
      const [hooks, , , , mutate] = SWRGlobalState.get(cache) ?? [];
      for (const key of keysOf(path)) {
        const isOnScreen = Boolean(hooks?.[key]?.length);
        // Also discards requests in flight, which were sent before the change.
        void mutate?.(key);
        if (!isOnScreen) void mutate?.(key, undefined, { revalidate: false });
      }
    },
  });
}
