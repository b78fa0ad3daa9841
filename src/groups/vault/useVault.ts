import { useEffect } from 'react';
import { useReturn } from '@/kit/hooks/useReturn';
import { CryptoStore } from './CryptoStore';
import { VaultletStore } from './VaultletStore';

function load(id: number | string, isAuthorized: boolean) {
  if (!id) return;
  void CryptoStore.getHasSecret();
  void VaultletStore.getRating();
  // Members know what members say.
  if (!isAuthorized) return;
  void VaultletStore.getJoiners();
  void VaultletStore.hasEmailBeenSentToAdmin();
}

/** Loads what is known of the open group's credentials, but not these themselves. */
export function useVault(id: number | string, isAuthorized: boolean) {
  useEffect(() => load(id, isAuthorized), [id, isAuthorized]);
  useReturn(() => load(id, isAuthorized));
}
