import { useEffect } from 'react';
import { loadWithRetry } from '@/services/onServiceBack';
import { PostStore } from '../PostStore';
import { CryptoStore } from './CryptoStore';
import { VaultletStore } from './VaultletStore';

function load(isAuthorized: boolean) {
  const { getRating, getJoiners, hasEmailBeenSentToAdmin } = VaultletStore;
  // The ratings are only available to the owner and the members.
  const memberLoaders = isAuthorized ? [getJoiners, hasEmailBeenSentToAdmin] : [];
  return loadWithRetry(CryptoStore.getHasSecret, getRating, ...memberLoaders);
}

/**
 * Loads the status of the open group's credentials, but not the credentials themselves. Reloads it when the
 * user returns to the group. Call this hook from an observer.
 */
export function useVault(id: number | string, isAuthorized: boolean) {
  const { visits } = PostStore;
  // biome-ignore lint/correctness/useExhaustiveDependencies: `visits` triggers the reload
  useEffect(() => (id ? load(isAuthorized) : undefined), [id, isAuthorized, visits]);
}
