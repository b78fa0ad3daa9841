import { Translate } from '@/i18n/Translate';
import { KeyIcon } from '@/icons/KeyIcon';
import { ShareIcon } from '@/icons/ShareIcon';
import { SelectableList } from '@/kit/fields/SelectableList';
import type { CredentialKind } from './credentialKinds';

interface VaultletTypeChooserProps {
  kinds: readonly CredentialKind[];
  value: CredentialKind | undefined;
  onChange: (kind: CredentialKind) => void;
}

const icons = { USERNAME_AND_PASSWORD: <KeyIcon />, ADDRESS: <ShareIcon /> };

/** Asks how the members get into the service. */
export const VaultletTypeChooser = ({
  kinds,
  value = '' as CredentialKind,
  onChange,
}: VaultletTypeChooserProps) => (
  <SelectableList
    value={value}
    options={kinds.map((name) => ({
      name,
      title: (
        <>
          {icons[name]} <Translate name={`EditVaultletModal.vaultletType.${name}.title`} />
        </>
      ),
      description: <Translate name={`EditVaultletModal.vaultletType.${name}.description`} />,
    }))}
    onChange={(name) => onChange(name as CredentialKind)}
  />
);
