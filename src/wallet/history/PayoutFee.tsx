import { observer } from 'mobx-react-lite';
import { Money } from '@/lib/Money';
import { PayoutAccountStore } from '@/stores/money/PayoutAccountStore';
import type { WalletActivity } from '@/stores/money/WalletActivity';
import { Tooltip } from '@/ui/overlays/Tooltip';
import { SignedAmount } from './SignedAmount';

export const PayoutFee = observer(function PayoutFee({ type, fee, moneySign }: WalletActivity) {
  if (type !== 'PAYOUT' || !fee || fee.value <= 0) return null;
  const { feeEnabled, feeThreshold } = PayoutAccountStore.feeDetails ?? {};
  const reason =
    feeEnabled && feeThreshold
      ? ({
          description: 'Withdraw.tooltip',
          inject: { description: [Money.toString(feeThreshold)] },
        } as const)
      : ({ description: 'Withdraw.tooltipNoFee' } as const);
  return (
    <Tooltip icon {...reason} className="PaymentHistoryItem--fee">
      <SignedAmount value={fee} moneySign={moneySign} />
    </Tooltip>
  );
});
