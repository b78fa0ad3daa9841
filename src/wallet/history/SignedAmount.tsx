import type { MoneyLike } from '@/lib/Money';
import type { WalletActivity } from '@/stores/money/WalletActivity';
import { Price } from '@/ui/text/Price';

interface SignedAmountProps extends Pick<WalletActivity, 'moneySign'> {
  value: MoneyLike;
}

/** Amount in green if received, in red if spent. Neutral and without a sign if no money was moved. */
export function SignedAmount({ value, moneySign }: SignedAmountProps) {
  const hasMoved = moneySign !== 'none';
  return <Price value={value} symbol={hasMoved} color={hasMoved} sign={hasMoved ? moneySign : undefined} />;
}
