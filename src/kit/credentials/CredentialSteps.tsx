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
  /** What they are for. */
  name: string | undefined;
  /** The kinds that the service allows. */
  allowed: readonly SecretType[] | Record<string, SecretType> | null | undefined;
  /** The service has an address of its own, so the owner needs to give none. */
  hasOwnAddress: boolean;
  initial?: Partial<VaultItem>;
  onSubmit: (item: Partial<VaultItem>, kind: CredentialKind) => unknown;
  /** The button that leaves without saving: its text and what it does. */
  leave: ReactNode;
  onLeave: () => void;
}

/** An owner's way to the first credentials of a group: the kind, where there is a choice, and its form. */
export function CredentialSteps({
  name,
  allowed,
  hasOwnAddress,
  initial,
  onSubmit,
  leave,
  onLeave,
}: CredentialStepsProps) {
  const t = useCredentialTexts();
  const kinds = credentialKinds(allowed);
  const [chosen, setChosen] = useState<CredentialKind>();
  const kind = kinds.length > 1 ? chosen : kinds[0];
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
          onSubmit={(item) => saving.run(item, kind)}
        />
      ) : (
        <CredentialKindChooser kinds={kinds} onChange={setChosen} />
      )}
      {/* What is on its way can't be taken back. */}
      <FlatButton disabled={saving.isBusy} onClick={() => (canGoBack ? setChosen(undefined) : onLeave())}>
        {canGoBack ? t('back') : leave}
      </FlatButton>
      <DashedInfoBox title={t('about.title')} body={t('about.body')} />
    </>
  );
}
