import { observer } from 'mobx-react-lite';
import type { ProofFlowProps } from '../PaymentProof';
import { BankChooser } from './BankChooser';
import { BankTransactions } from './BankTransactions';
import { useBankLink } from './useBankLink';

export const BankTransactionFlow = observer(function BankTransactionFlow({
  groupId,
  onDone,
  onBack,
}: ProofFlowProps) {
  const link = useBankLink();
  return link.state.phase === 'imported' ? (
    <BankTransactions
      groupId={groupId}
      bankRef={link.state.ref}
      onDone={onDone}
      onBack={() => link.leave()}
    />
  ) : (
    <BankChooser link={link} onBack={onBack} />
  );
});
