import { inCents, Money } from '@/lib/Money';
import type { Movement } from '@/services/movements/Movement';
import { WalletStore } from '@/stores/money/WalletStore';
import type { GroupId } from './fetchGroup';
import type { SharePayment } from './shareWay';

/** The user's payments of a group's share, the newest first. Undefined when nobody says. */
const findShares = async (group: GroupId) =>
  (await WalletStore.findShares())?.filter(({ postId }) => String(postId) === String(group));

export const idsOfShares = async (group: GroupId): Promise<number[] | undefined> =>
  (await findShares(group))?.map(({ walletActivityId }) => walletActivityId);

/** What a share has cost where that is more than the button said: in the same moment the discount went elsewhere. */
export async function findOtherPrice({
  amount,
  details: { group, earlier },
}: Movement<SharePayment>): Promise<string | undefined> {
  if (!earlier) return undefined;
  const [newest] = (await findShares(group)) ?? [];
  const price = newest?.totAmountWithDiscount;
  if (!price || earlier.includes(newest.walletActivityId) || inCents(price) <= inCents(amount))
    return undefined;
  return Money.toString(price);
}
