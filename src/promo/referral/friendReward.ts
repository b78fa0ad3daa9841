import { knownCurrency, type MoneyLike } from '@/lib/Money';
import { WalletStore } from '@/stores/money/WalletStore';
import { UserStore } from '@/stores/UserStore';

/** What a friend is worth; as long as no service says it, what it usually is. */
export const friendReward = (): MoneyLike =>
  UserStore.referral.promoAmount ?? {
    value: 2.5,
    currency: knownCurrency(WalletStore.balance.total?.currency),
  };
