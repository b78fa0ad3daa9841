import { observer } from 'mobx-react-lite';
import { CredentialSteps } from '@/kit/credentials/CredentialSteps';
import type { CredentialKind, VaultItem } from '@/kit/credentials/credentialKinds';
import { isError } from '@/services/AppError';
import { saveSecret } from '@/services/groups/secrets';
import { useWizard } from '../useWizard';
import type { ProofFlowProps } from './PaymentProof';
import { useProofTexts, useReportFailure } from './useProofTexts';

/** Whoever shares the credentials has the subscription. They go to the service and stay nowhere else. */
export const CredentialsProof = observer(function CredentialsProof({
  groupId,
  onDone,
  onBack,
}: ProofFlowProps) {
  const { t } = useProofTexts();
  const { report } = useReportFailure();
  const { _service: service, _serviceName: name } = useWizard();

  const save = async (item: Partial<VaultItem>, kind: CredentialKind) => {
    const answer = await saveSecret(groupId, item, kind);
    if (isError(answer)) report(answer);
    else onDone();
  };

  return (
    <div className="StepPage">
      <CredentialSteps
        name={name}
        allowed={service?.secretsAllowed}
        hasOwnAddress={Boolean(service?.linkToService)}
        onSubmit={save}
        leave={t('back')}
        onLeave={onBack}
      />
    </div>
  );
});
