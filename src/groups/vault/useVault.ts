import { useEffect } from 'react';
import { CryptoStore } from './CryptoStore';
import { VaultletStore } from './VaultletStore';

/** Loads what is known of the open group's credentials, but not these themselves. */
export function useVault(id: number | string, isAuthorized: boolean) {
  useEffect(() => {
    if (!id) return;
    void CryptoStore.getHasSecret();
    void VaultletStore.getRating();
    // Members know what members say.
    if (!isAuthorized) return;
    void VaultletStore.getJoiners();
    void VaultletStore.hasEmailBeenSentToAdmin();
  }, [id, isAuthorized]);
}
