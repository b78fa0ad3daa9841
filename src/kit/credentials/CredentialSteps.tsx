import { type ReactNode, useState } from 'react';
import type { SecretType } from '@/services/groups/Group';
import { FlatButton } from '../buttons/FlatButton';
import { useAction } from '../buttons/useAction';
import { DashedInfoBox } from '../messages/DashedInfoBox';
import { CredentialKindChooser } from './CredentialKindChooser';
import { CredentialsForm } from './CredentialsForm';
import { type CredentialKind, credentialKinds, type VaultItem } from './credentialKinds';
import { useCredentialTexts } from './useCredentialTexts';

interface CredentialStepsProps {
  name: string | undefined;
  allowed: readonly SecretType[] | Record<string, SecretType> | null | undefined;
  /** The service has a known URL, so the owner doesn't enter one. */
  hasOwnAddress: boolean;
  initial?: Partial<VaultItem>;
  /** Called with the input so far, to pass it as `initial` when the user returns. */
  onType?: (item: Partial<VaultItem>) => void;
  onSubmit: (item: Partial<VaultItem>, kind: CredentialKind) => unknown;
  leave: ReactNode;
  onLeave: () => void;
}

export function CredentialSteps({
  name,
  allowed,
  hasOwnAddress,
  initial,
  onType,
  onSubmit,
  leave,
  onLeave,
}: CredentialStepsProps) {
  const t = useCredentialTexts();
  const kinds = credentialKinds(allowed);
  const [chosenKind, setChosenKind] = useState<CredentialKind>();
  const kind = kinds.length > 1 ? chosenKind : kinds[0];
  const saving = useAction(onSubmit);
  const canGoBack = kinds.length > 1 && kind !== undefined;

  return (
    <>
      <h2>{t('title')}</h2>
      <p>{t('body', { name })}</p>
      {kind ? (
        <CredentialsForm
          key={kind}
          kind={kind}
          hasOwnAddress={hasOwnAddress}
          initial={initial}
          onType={onType}
          onSubmit={(item) => saving.run(item, kind)}
        />
      ) : (
        <CredentialKindChooser kinds={kinds} onChange={setChosenKind} />
      )}
      {/* A pending save can't be cancelled. */}
      <FlatButton disabled={saving.isBusy} onClick={() => (canGoBack ? setChosenKind(undefined) : onLeave())}>
        {canGoBack ? t('back') : leave}
      </FlatButton>
      <DashedInfoBox title={t('about.title')} body={t('about.body')} />
    </>
  );
}
