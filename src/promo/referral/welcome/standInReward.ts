import { knownCurrency, type MoneyLike } from '@/lib/Money';
import { WalletStore } from '@/stores/money/WalletStore';

/** What a friend is worth as long as no service says more. */
export const standInReward = (): MoneyLike => ({
  value: 2.5,
  currency: knownCurrency(WalletStore.balance.total?.currency),
});
