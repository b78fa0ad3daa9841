import { PostStore } from '@/groups/PostStore';
import { endOf } from '@/kit/countdown';
import { Money } from '@/lib/Money';
import { SECOND_GROUP_PRICE } from '@/services/groups/PromoToken';
import { UserStore } from '@/stores/UserStore';

export const secondGroupPrice = (): string => Money.toString(SECOND_GROUP_PRICE);

/** Until when a share has to be paid, or the promotion used that it has brought. */
export function secondGroupEnd(): number | undefined {
  const { promoToUse, crossSelling } = UserStore.user;
  if (!UserStore.isCrossSellingActive) return endOf(crossSelling?.expirationDate);
  return promoToUse?.active ? endOf(promoToUse.expirationDate) : undefined;
}

/** Whether the next payment of the open group is one that the offer lowers. */
export function isForOpenGroup(): boolean {
  const { promoTokens = [], post } = PostStore;
  const onAmount = promoTokens.find(({ discountOn }) => discountOn === 'AMOUNT');
  return Boolean(onAmount) && post.frequency?.toUpperCase() === onAmount?.frequency;
}
