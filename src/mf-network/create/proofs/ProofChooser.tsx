import { observer } from 'mobx-react-lite';
import useSWR from 'swr';
import { ChevronRightIcon } from '@/icons/ChevronRightIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { credentialKinds } from '@/kit/credentials/credentialKinds';
import { SelectableList } from '@/kit/fields/SelectableList';
import { Trans } from '@/lib/translation/Trans';
import { hasSavedSecret } from '@/services/groups/secrets';
import { StepPage } from '../StepPage';
import { useLeaveForGroup } from '../useLeaveForGroup';
import { useWizard } from '../useWizard';
import { useWizardTexts } from '../useWizardTexts';
import { fetchProofs, type ProofKind, proofKinds } from './proofRequests';
import { useProofTexts } from './useProofTexts';
import './ProofChooser.css';

interface ProofChooserProps {
  groupId: number;
  /** Proofs submitted since the step was opened. */
  submitted: readonly ProofKind[];
  onChoose: (kind: ProofKind) => void;
  onLeave: () => void;
}

/** Always reloads, since the user may have just submitted a proof. */
const reloadOptions = { dedupingInterval: 0, revalidateOnReconnect: false };

export const ProofChooser = observer(function ProofChooser({
  groupId,
  submitted,
  onChoose,
  onLeave,
}: ProofChooserProps) {
  const { t } = useProofTexts();
  const { t: tWizard } = useWizardTexts();
  const leaveForGroup = useLeaveForGroup();
  const { apiData, _service: service } = useWizard();
  const proofs = useSWR(['proofs', groupId], () => fetchProofs(groupId), reloadOptions);
  const secret = useSWR(['hasSecret', groupId], () => hasSavedSecret(groupId), reloadOptions);
  const completedKinds = proofKinds.filter(
    (kind) =>
      submitted.includes(kind) ||
      proofs.data?.includes(kind) ||
      (kind === 'VAULTLET' && secret.data === true),
  );
  // Some services have no credentials to share.
  const kinds = proofKinds.filter(
    (kind) => kind !== 'VAULTLET' || credentialKinds(service?.secretsAllowed).length > 0,
  );
  // An API failure must not block the user.
  const mayLeave = apiData?.proofsVariant === 'C' || completedKinds.length > 0 || proofs.error;
  const isLoaded = proofs.data && !secret.isLoading;

  return (
    <StepPage
      title={t('title')}
      text={<Trans ns="PaymentProof" i18nKey="description" components={{ i: <i /> }} />}
    >
      <SelectableList
        variant="withTick"
        classes={{ selected: 'ProofChooser--done', iconWrapper: 'ProofChooser--corner' }}
        initialItemHeight={70}
        value={completedKinds}
        options={kinds.map((kind) => ({
          name: kind,
          title: t(kind),
          external: !completedKinds.includes(kind) && <ChevronRightIcon />,
          disabled: completedKinds.includes(kind),
        }))}
        onChange={(kind) => onChoose(kind as ProofKind)}
      />
      {mayLeave && (
        <div className="WizardStep--buttons">
          <FlatButton variant="contained" fullWidth onClick={onLeave}>
            {t('next')}
          </FlatButton>
        </div>
      )}
      {/* Owners may have no proof at hand, and iPhones have no back gesture. */}
      {!mayLeave && isLoaded && (
        <div className="WizardStep--buttons">
          <FlatButton fullWidth onClick={leaveForGroup}>
            {tWizard('Create.finish.goGroup')}
          </FlatButton>
        </div>
      )}
    </StepPage>
  );
});
