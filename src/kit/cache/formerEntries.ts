import { useEffect, useSyncExternalStore } from 'react';
import { useSWRConfig } from 'swr';
import { session } from '@/services/session';
import { cacheScope } from './cacheScope';

/** One mark for each mounted hook. */
const shown = new Set<{ key: string }>();

/** Says that an entry is on the page, as long as it is. */
export function useShownEntry(key: string): void {
  useEffect(() => {
    const mark = { key };
    shown.add(mark);
    return () => {
      shown.delete(mark);
    };
  }, [key]);
}

/**
 * Empties the cache of all entries but the present user's whenever somebody signs in or out. What stays on the page
 * all the while, such as the gates around the app, keeps its own.
 */
export function useForgetFormerEntries(): void {
  const { cache, mutate } = useSWRConfig();
  const token = useSyncExternalStore(session.onChange, () => session.token);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the token is what changes
  useEffect(() => {
    cacheScope.whenKnown().then((scope) => {
      const kept = new Set([...shown].map(({ key }) => key));
      for (const key of [...cache.keys()]) {
        // Lists carry a mark in front of the key of their first page.
        const isPresent = key.replace(/^\$\w+\$/, '').startsWith(`${scope}-`);
        if (!isPresent && !kept.has(key)) void mutate(key, undefined, { revalidate: false });
      }
    });
  }, [token, cache, mutate]);
}
