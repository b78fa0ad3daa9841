import { observer } from 'mobx-react-lite';
import { Money } from '@/lib/Money';
import { Movements } from '@/services/movements/Movements';
import { Text } from '../text/Text';

/** Says how much is on its way to the bank, if anything is. */
export const PayoutOnWay = observer(function PayoutOnWay() {
  const payout = Movements.find('payout');
  if (!payout) return null;
  return (
    <p role="status">
      <Text id="Info.Withdraw.onWay" inject={[Money.toString(payout.amount)]} />
    </p>
  );
});
