import { knownCurrency, Money, type MoneyLike } from '@/lib/Money';
import { WalletStore } from '@/stores/money/WalletStore';
import { UserStore } from '@/stores/UserStore';

/** Reward for an invited friend. Falls back to the default amount if the service returns none. */
export function usualReward(): MoneyLike {
  const { promoAmount } = UserStore.referral;
  if (promoAmount && Money.isPositive(promoAmount)) return promoAmount;
  return { value: 2.5, currency: knownCurrency(WalletStore.balance.total?.currency) };
}
