import { useEffect, useState } from 'react';
import { useReturn } from '@/kit/hooks/useReturn';
import { loadWhenAnswered } from '@/services/whenAnswered';
import { CryptoStore } from './CryptoStore';
import { VaultletStore } from './VaultletStore';

function load(isAuthorized: boolean) {
  const { getRating, getJoiners, hasEmailBeenSentToAdmin } = VaultletStore;
  // Members know what members say.
  const forMembers = isAuthorized ? [getJoiners, hasEmailBeenSentToAdmin] : [];
  return loadWhenAnswered(CryptoStore.getHasSecret, getRating, ...forMembers);
}

/** Loads what is known of the open group's credentials, but not these themselves. */
export function useVault(id: number | string, isAuthorized: boolean) {
  const [returns, setReturns] = useState(0);
  useReturn(() => setReturns((count) => count + 1));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each group has its own, which may be others after a while
  useEffect(() => (id ? load(isAuthorized) : undefined), [id, isAuthorized, returns]);
}
