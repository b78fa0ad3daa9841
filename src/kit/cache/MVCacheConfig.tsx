import { type ReactNode, useEffect } from 'react';
import { SWRConfig, type SWRConfiguration, useSWRConfig } from 'swr';
import { cacheDefaults } from './cacheDefaults';
import { sharedCacheFirst } from './sharedCacheFirst';
import { stableSuspense } from './stableSuspense';
import { syncSharedCache } from './syncSharedCache';
import { userScopedKeys } from './userScopedKeys';

function SharedCacheSync() {
  const { cache } = useSWRConfig();
  useEffect(() => syncSharedCache(cache), [cache]);
  return null;
}

/** SWR cache of the main app, with separate entries for each user. */
export function MVCacheConfig({ children, ...options }: SWRConfiguration & { children: ReactNode }) {
  return (
    <SWRConfig
      value={{ ...cacheDefaults, use: [sharedCacheFirst, userScopedKeys, stableSuspense], ...options }}
    >
      <SharedCacheSync />
      {children}
    </SWRConfig>
  );
}
