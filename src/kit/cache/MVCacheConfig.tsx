import type { ReactNode } from 'react';
import { SWRConfig, type SWRConfiguration } from 'swr';
import { cacheDefaults } from './cacheDefaults';
import { useForgetFormerEntries } from './formerEntries';
import { freshAfterFailure } from './freshAfterFailure';
import { userScopedKeys } from './userScopedKeys';

function FormerEntries() {
  useForgetFormerEntries();
  return null;
}

/** The data cache of the main app, in which every user has entries of their own. */
export function MVCacheConfig({ children, ...options }: SWRConfiguration & { children: ReactNode }) {
  return (
    <SWRConfig value={{ ...cacheDefaults, use: [userScopedKeys, freshAfterFailure], ...options }}>
      <FormerEntries />
      {children}
    </SWRConfig>
  );
}
