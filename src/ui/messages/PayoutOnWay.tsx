import { Money } from '@/lib/Money';
import type { PendingTransaction } from '@/services/pendingTransactions/PendingTransaction';
import { Text } from '../text/Text';

export type PayoutOnWayProps = Pick<PendingTransaction, 'stage' | 'amount' | 'arriving'>;

/** Says what the bank gets of a payout under way, and whether the service has that already. */
export const PayoutOnWay = ({ stage, amount, arriving = amount }: PayoutOnWayProps) => (
  <p role="status">
    <Text
      id={`Info.Withdraw.${stage === 'underway' ? 'onWay' : 'sending'}`}
      inject={[Money.toString(arriving)]}
    />
  </p>
);
