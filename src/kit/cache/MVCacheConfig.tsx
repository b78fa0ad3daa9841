import { type ReactNode, useEffect } from 'react';
import { SWRConfig, type SWRConfiguration, useSWRConfig } from 'swr';
import { cacheDefaults } from './cacheDefaults';
import { firstAnswer } from './firstAnswer';
import { followSharedData } from './followSharedData';
import { sharedFirst } from './sharedFirst';
import { userScopedKeys } from './userScopedKeys';

function Upkeep() {
  const { cache } = useSWRConfig();
  useEffect(() => followSharedData(cache), [cache]);
  return null;
}

/** The data cache of the main app, in which every user has entries of their own. */
export function MVCacheConfig({ children, ...options }: SWRConfiguration & { children: ReactNode }) {
  return (
    <SWRConfig value={{ ...cacheDefaults, use: [sharedFirst, userScopedKeys, firstAnswer], ...options }}>
      <Upkeep />
      {children}
    </SWRConfig>
  );
}
