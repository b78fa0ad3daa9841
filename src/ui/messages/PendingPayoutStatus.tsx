import { Money } from '@/lib/Money';
import type { PendingTransaction } from '@/services/pendingTransactions/PendingTransaction';
import { Text } from '../text/Text';

export type PendingPayoutStatusProps = Pick<PendingTransaction, 'stage' | 'amount' | 'arriving'>;

/** Status of a pending payout, with the amount that the bank receives. */
export const PendingPayoutStatus = ({ stage, amount, arriving = amount }: PendingPayoutStatusProps) => (
  <p role="status">
    <Text
      id={`Info.Withdraw.${stage === 'underway' ? 'onWay' : 'sending'}`}
      inject={[Money.toString(arriving)]}
    />
  </p>
);
