import { PostStore } from '@/groups/PostStore';
import { expiryTime } from '@/kit/countdown';
import { Money } from '@/lib/Money';
import { SECOND_GROUP_PRICE } from '@/services/groups/PromoToken';
import { UserStore } from '@/stores/UserStore';

export const secondGroupPrice = (): string => Money.toString(SECOND_GROUP_PRICE);

/** Deadline for paying the share that unlocks the offer, or for using the offer once it is active. */
export function secondGroupEnd(): number | undefined {
  const { promoToUse, crossSelling } = UserStore.user;
  if (!UserStore.isCrossSellingActive) return expiryTime(crossSelling?.expirationDate);
  return promoToUse?.active ? expiryTime(promoToUse.expirationDate) : undefined;
}

/** Whether paying in the open group uses or unlocks the offer. */
export function isOfferForOpenGroup(): boolean {
  const { promoTokens = [], post, concernsSecondGroupOffer } = PostStore;
  const amountDiscount = promoTokens.find(({ discountOn }) => discountOn === 'AMOUNT');
  const hasSameFrequency = post.frequency?.toUpperCase() === amountDiscount?.frequency;
  return concernsSecondGroupOffer && Boolean(amountDiscount) && hasSameFrequency;
}
