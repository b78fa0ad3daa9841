import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Translate } from '@/i18n/Translate';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { DashedInfoBox } from '@/kit/messages/DashedInfoBox';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { askToDiscard } from '@/ui/fields/askToDiscard';
import { PostStore } from '../PostStore';
import type { VaultItem } from '../post/Credentials';
import { type CredentialKind, credentialKinds } from './credentialKinds';
import { VaultletCredentialsForm } from './VaultletCredentialsForm';
import { VaultletTypeChooser } from './VaultletTypeChooser';
import './EditVaultletModal.css';

interface EditVaultletModalProps {
  open: boolean;
  setOpen: (open: boolean) => void;
}

/** Where an owner saves the first credentials of a group. */
const EditVaultletModal = observer(function EditVaultletModal({ open, setOpen }: EditVaultletModalProps) {
  const kinds = credentialKinds(PostStore.activeVaultletTypes);
  const [chosen, setChosen] = useState<CredentialKind>();
  const kind = kinds.length > 1 ? chosen : kinds[0];
  const canGoBack = kinds.length > 1 && kind !== undefined;
  const [hasTyped, setTyped] = useState(false);
  const close = () => (hasTyped ? askToDiscard(() => setOpen(false)) : setOpen(false));

  const save = async (item: Partial<VaultItem>) => {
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
      onInput={() => setTyped(kind !== undefined)}
      classes={{ container: 'EditVaultletModal' }}
    >
      <h2>
        <Translate name="EditVaultletModal.title" />
      </h2>
      <p>
        <Translate name="EditVaultletModal.body" values={{ name: PostStore.post.title }} />
      </p>
      {kind ? (
        <VaultletCredentialsForm
          key={kind}
          kind={kind}
          hasOwnAddress={Boolean(PostStore._service.linkToService)}
          onSubmit={save}
        />
      ) : (
        <VaultletTypeChooser kinds={kinds} value={chosen} onChange={setChosen} />
      )}
      <FlatButton onClick={() => (canGoBack ? setChosen(undefined) : close())}>
        <Translate name={canGoBack ? 'EditVaultletModal.back' : 'EditVaultletModal.cancel'} />
      </FlatButton>
      <DashedInfoBox
        title={<Translate name="EditVaultletModal.description.title" />}
        body={<Translate name="EditVaultletModal.description.body" />}
      />
    </ResponsiveDialog>
  );
});

export default EditVaultletModal;
