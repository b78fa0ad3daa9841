import { useEffect } from 'react';
import { loadWithRetry } from '@/services/onServiceBack';
import { PostStore } from '../PostStore';
import { CryptoStore } from './CryptoStore';
import { VaultletStore } from './VaultletStore';

function load(isAuthorized: boolean) {
  const { getRating, getJoiners, hasEmailBeenSentToAdmin } = VaultletStore;
  // Members know what members say.
  const forMembers = isAuthorized ? [getJoiners, hasEmailBeenSentToAdmin] : [];
  return loadWithRetry(CryptoStore.getHasSecret, getRating, ...forMembers);
}

/**
 * Loads what is known of the open group's credentials, but not these themselves. Others may have changed that whenever
 * somebody looks at the group again. To be used by an observer.
 */
export function useVault(id: number | string, isAuthorized: boolean) {
  const { looks } = PostStore;
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => (id ? load(isAuthorized) : undefined), [id, isAuthorized, looks]);
}
