import type { ProofFlowProps } from '../PaymentProof';
import { BankChooser } from './BankChooser';
import { BankTransactions } from './BankTransactions';
import { useBankLink } from './useBankLink';

export function BankTransactionFlow({ groupId, onDone, onBack }: ProofFlowProps) {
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
}
