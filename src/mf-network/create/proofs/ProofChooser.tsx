import { observer } from 'mobx-react-lite';
import useSWR from 'swr';
import { ChevronRightIcon } from '@/icons/ChevronRightIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { credentialKinds } from '@/kit/credentials/credentialKinds';
import { SelectableList } from '@/kit/fields/SelectableList';
import { Trans } from '@/lib/translation/Trans';
import { askWhetherSaved } from '@/services/groups/secrets';
import { StepPage } from '../StepPage';
import { useWizard } from '../useWizard';
import { fetchProofs, type ProofKind, proofKinds } from './proofRequests';
import { useProofTexts } from './useProofTexts';
import './ProofChooser.css';

interface ProofChooserProps {
  groupId: number;
  /** Since the step is open. */
  handedIn: readonly ProofKind[];
  onChoose: (kind: ProofKind) => void;
  onLeave: () => void;
}

/** Whoever comes back from a proof finds it here. */
const anew = { dedupingInterval: 0, revalidateOnReconnect: false };

/** Shows which proofs there are, and which are in. */
export const ProofChooser = observer(function ProofChooser({
  groupId,
  handedIn,
  onChoose,
  onLeave,
}: ProofChooserProps) {
  const { t } = useProofTexts();
  const { known, _service: service } = useWizard();
  const proofs = useSWR(['proofs', groupId], () => fetchProofs(groupId), anew);
  const secret = useSWR(['hasSecret', groupId], () => askWhetherSaved(groupId), anew);
  const done = proofKinds.filter(
    (kind) =>
      handedIn.includes(kind) || proofs.data?.includes(kind) || (kind === 'VAULTLET' && secret.data === true),
  );
  // Not every service has credentials that could be shared.
  const kinds = proofKinds.filter(
    (kind) => kind !== 'VAULTLET' || credentialKinds(service?.secretsAllowed).length > 0,
  );
  // Nobody has to wait until the service works again.
  const mayLeave = known?.proofs === 'C' || done.length > 0 || proofs.error;

  return (
    <StepPage
      title={t('title')}
      text={<Trans ns="PaymentProof" i18nKey="description" components={{ i: <i /> }} />}
    >
      <SelectableList
        variant="withTick"
        classes={{ selected: 'ProofChooser--done', iconWrapper: 'ProofChooser--corner' }}
        initialItemHeight={70}
        value={done}
        options={kinds.map((kind) => ({
          name: kind,
          title: t(kind),
          external: !done.includes(kind) && <ChevronRightIcon />,
          disabled: done.includes(kind),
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
    </StepPage>
  );
});
