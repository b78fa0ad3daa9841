import { knownCurrency, Money, type MoneyLike } from '@/lib/Money';
import { WalletStore } from '@/stores/money/WalletStore';
import { UserStore } from '@/stores/UserStore';

/** What a friend is worth; where no service says it, what it usually is. */
export function usualReward(): MoneyLike {
  const { promoAmount } = UserStore.referral;
  if (promoAmount && Money.isPositive(promoAmount)) return promoAmount;
  return { value: 2.5, currency: knownCurrency(WalletStore.balance.total?.currency) };
}
