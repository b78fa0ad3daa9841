import type { MoneyLike } from '@/lib/Money';
import type { WalletActivity } from '@/stores/money/WalletActivity';
import { Price } from '@/ui/text/Price';

interface MovedMoneyProps extends Pick<WalletActivity, 'moneySign'> {
  value: MoneyLike;
}

/** An amount that has come, in green, or gone, in red. One that moves nothing has neither colour nor sign. */
export function MovedMoney({ value, moneySign }: MovedMoneyProps) {
  const hasMoved = moneySign !== 'none';
  return <Price value={value} symbol={hasMoved} color={hasMoved} sign={hasMoved ? moneySign : undefined} />;
}
