import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Translate } from '@/i18n/Translate';
import { CredentialSteps } from '@/kit/credentials/CredentialSteps';
import type { CredentialKind, VaultItem } from '@/kit/credentials/credentialKinds';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { askToDiscard } from '@/ui/fields/askToDiscard';
import { PostStore } from '../PostStore';
import './EditVaultletModal.css';

interface EditVaultletModalProps {
  open: boolean;
  setOpen: (open: boolean) => void;
}

/** Where an owner saves the first credentials of a group. */
const EditVaultletModal = observer(function EditVaultletModal({ open, setOpen }: EditVaultletModalProps) {
  const [hasTyped, setTyped] = useState(false);
  const close = () => (hasTyped ? askToDiscard(() => setOpen(false)) : setOpen(false));

  const save = async (item: Partial<VaultItem>, kind: CredentialKind) => {
    const { credentials, reload } = PostStore.group;
    credentials.set('item', item);
    if (!(await credentials.setVault(kind))) return;
    setOpen(false);
    await reload();
  };

  return (
    <ResponsiveDialog
      open={open}
      onClose={close}
      onInput={() => setTyped(true)}
      classes={{ container: 'EditVaultletModal' }}
    >
      <CredentialSteps
        name={PostStore.post.title}
        allowed={PostStore.activeVaultletTypes}
        hasOwnAddress={Boolean(PostStore._service.linkToService)}
        onSubmit={save}
        leave={<Translate name="EditVaultletModal.cancel" />}
        onLeave={close}
      />
    </ResponsiveDialog>
  );
});

export default EditVaultletModal;
