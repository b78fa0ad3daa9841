import { observer } from 'mobx-react-lite';
import { Suspense } from 'react';
import { lazyScreen } from '@/kit/lazyScreen';
import { PostStore } from '../PostStore';
import { useVault } from './useVault';
import { VaultletPostRow } from './VaultletPostRow';
import { VaultletStore } from './VaultletStore';

const EditVaultletModal = lazyScreen(() => import('./EditVaultletModal'));

const Vault = observer(function Vault() {
  useVault(PostStore.id, VaultletStore.isAuthorized);
  const { vaultlet } = PostStore.group;
  return (
    <>
      <VaultletPostRow />
      {PostStore.isUserOwned && vaultlet.openModal && (
        <Suspense>
          <EditVaultletModal open setOpen={(open) => vaultlet.set('openModal', open)} />
        </Suspense>
      )}
    </>
  );
});

/** Link to the credentials on the group page, and the drawer in which the owner enters the first ones. */
export const GroupVault = observer(function GroupVault() {
  return !PostStore.isExperience && <Vault />;
});
