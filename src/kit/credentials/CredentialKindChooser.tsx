import { KeyIcon } from '@/icons/KeyIcon';
import { ShareIcon } from '@/icons/ShareIcon';
import { SelectableList } from '../fields/SelectableList';
import type { CredentialKind } from './credentialKinds';
import { useCredentialTexts } from './useCredentialTexts';

interface CredentialKindChooserProps {
  kinds: readonly CredentialKind[];
  value?: CredentialKind | undefined;
  onChange: (kind: CredentialKind) => void;
}

const icons = { USERNAME_AND_PASSWORD: <KeyIcon />, ADDRESS: <ShareIcon /> };

/** Lets the owner choose how members get access: with a shared login or an invitation link. */
export function CredentialKindChooser({ kinds, value, onChange }: CredentialKindChooserProps) {
  const t = useCredentialTexts();
  return (
    <SelectableList
      value={value ?? ''}
      options={kinds.map((kind) => ({
        name: kind,
        title: (
          <>
            {icons[kind]} {t(`${kind}.title`)}
          </>
        ),
        description: t(`${kind}.description`),
      }))}
      onChange={(kind) => onChange(kind as CredentialKind)}
    />
  );
}
