import { observer } from 'mobx-react-lite';
import { Money } from '@/lib/Money';
import { Movements } from '@/services/movements/Movements';
import { Text } from '../text/Text';

/** Says what the bank gets of the payout under way, and whether the service has that already. */
export const PayoutOnWay = observer(function PayoutOnWay() {
  const payout = Movements.find('payout');
  if (!payout) return null;
  const { stage, amount, arriving = amount } = payout;
  return (
    <p role="status">
      <Text
        id={`Info.Withdraw.${stage === 'underway' ? 'onWay' : 'sending'}`}
        inject={[Money.toString(arriving)]}
      />
    </p>
  );
});
