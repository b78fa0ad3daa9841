import { reservedHeight } from '@/kit/page/reservedHeight';
import { invalidateGroupLists } from '@/services/groups/groupLists';
import { UserStore } from '@/stores/UserStore';

const hasDiscount = () => Boolean(UserStore.hasPromoToken && !UserStore.hasSentRequestWithPromoToken);

/** The home keeps room for the banner of a discount: one that has been used needs none any more. */
async function renewDiscounts(): Promise<void> {
  const had = hasDiscount();
  await UserStore.getDiscounts();
  if (had && !hasDiscount()) reservedHeight.forgetOffers();
}

/** After whatever changes a group or the user's place in it. */
export function invalidateGroups(): void {
  invalidateGroupLists();
  void renewDiscounts();
}
