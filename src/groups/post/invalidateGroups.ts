import { reservedHeight } from '@/kit/page/reservedHeight';
import { invalidateGroupLists } from '@/services/groups/groupLists';
import { UserStore } from '@/stores/UserStore';

const hasDiscount = () => Boolean(UserStore.hasPromoToken && !UserStore.hasSentRequestWithPromoToken);

/** Reloads the discounts. Once they are used up, the home page no longer reserves space for their banner. */
async function renewDiscounts(): Promise<void> {
  const hadDiscount = hasDiscount();
  await UserStore.getDiscounts();
  if (hadDiscount && !hasDiscount()) reservedHeight.forgetOffers();
}

/**
 * Reloads the group lists and the discounts. Call it after each change to a group or to the user's
 * membership.
 */
export function invalidateGroups(): void {
  invalidateGroupLists();
  void renewDiscounts();
}
