import { Money } from '@/lib/Money';
import type { Movement } from '@/services/movements/Movement';
import { Text } from '../text/Text';

/** Says what the bank gets of a payout under way, and whether the service has that already. */
export const PayoutOnWay = ({ stage, amount, arriving = amount }: Movement) => (
  <p role="status">
    <Text
      id={`Info.Withdraw.${stage === 'underway' ? 'onWay' : 'sending'}`}
      inject={[Money.toString(arriving)]}
    />
  </p>
);
