import type { Cache } from 'swr';
import { INFINITE_PREFIX, SWRGlobalState } from 'swr/_internal';
import { sharedCache } from '@/services/sharedCache';
import { cacheScope } from './cacheScope';

const isList = (key: string): boolean => key.startsWith(INFINITE_PREFIX);

/** The path that an entry was asked for with, without its query; a list has that of its pages. */
function pathOf(key: string): string | undefined {
  const own = isList(key) ? key.slice(INFINITE_PREFIX.length) : key;
  const scope = `${cacheScope.known}-`;
  return (own.startsWith(scope) ? own.slice(scope.length) : own).split('?')[0];
}

/** Lets a cache take over what stores load, and part with what a change has made stale. Gives the way to stop it. */
export function syncSharedCache(cache: Cache): () => void {
  /** Those of hooks too, which may show what was shared. Pages come before their list: it loads anew what is gone. */
  const keysOf = (path: string): string[] => {
    const all = new Set([...cache.keys(), ...Object.keys(SWRGlobalState.get(cache)?.[0] ?? {})]);
    const keys = [...all].filter((key) => pathOf(key) === path);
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
        // Also what is on its way was asked for before the change.
        void mutate?.(key);
        if (!isOnScreen) void mutate?.(key, undefined, { revalidate: false });
      }
    },
  });
}
