import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Translate } from '@/i18n/Translate';
import { useAction } from '@/kit/buttons/useAction';
import { CredentialSteps } from '@/kit/credentials/CredentialSteps';
import type { CredentialKind, VaultItem } from '@/kit/credentials/credentialKinds';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { confirmDiscard } from '@/stores/confirmDiscard';
import { ToastStore } from '@/stores/ToastStore';
import { PostStore } from '../PostStore';
import { saveCredentials } from './saveCredentials';
import './EditVaultletModal.css';

interface EditVaultletModalProps {
  open: boolean;
  setOpen: (open: boolean) => void;
}

/** Drawer in which the owner enters the group's first credentials. */
const EditVaultletModal = observer(function EditVaultletModal({ open, setOpen }: EditVaultletModalProps) {
  const [typed, setTyped] = useState<Partial<VaultItem>>();

  const saving = useAction(async (item: Partial<VaultItem>, kind: CredentialKind) => {
    const { credentials, reload } = PostStore.group;
    credentials.set('typed', item);
    if (!(await saveCredentials(kind))) return;
    setOpen(false);
    await reload();
  });

  const discard = () => {
    PostStore.group.credentials.discard();
    setOpen(false);
  };
  const close = () => {
    // A pending save can't be cancelled. If it fails, the drawer still has the input.
    if (saving.isBusy) ToastStore.info('EditVaultletModal.saving');
    else if (typed) confirmDiscard(discard);
    else setOpen(false);
  };

  return (
    <ResponsiveDialog open={open} onClose={close} classes={{ container: 'EditVaultletModal' }}>
      <CredentialSteps
        name={PostStore.post.title}
        allowed={PostStore.activeVaultletTypes}
        hasOwnAddress={Boolean(PostStore._service.linkToService)}
        initial={typed ?? PostStore.group.credentials.typed}
        onType={setTyped}
        onSubmit={saving.run}
        leave={<Translate name="EditVaultletModal.cancel" />}
        onLeave={close}
      />
    </ResponsiveDialog>
  );
});

export default EditVaultletModal;
