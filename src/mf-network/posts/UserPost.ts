import { fullNameOf } from '@/kit/people/fullNameOf';
import { Money, type MoneyLike } from '@/lib/Money';
import type { FeedPost, SecretStatus } from '@/services/groups/Group';
import type { Timeframe } from '@/services/groups/postFormRules';
import type { JoinerFace } from '@/services/groups/SharingPostHit';
import type { CardHit } from '../cards/useSharingCardProps';

/** A group in the list of what one person shares. */
export interface UserPost extends Pick<FeedPost, 'admin'> {
  details: Pick<FeedPost['details'], 'id' | 'title' | 'image' | 'price' | 'fee' | 'freeSlots'> & {
    subscription: Timeframe;
    serviceTag: string;
  };
  joiners?: JoinerFace[] | null;
}

interface Verdict {
  ratings: number | undefined;
  secretStatus: SecretStatus | undefined;
}

const zero = ({ currency }: MoneyLike): MoneyLike => Money.zero(currency);

/** The same as the search would describe it. */
export function toHit({ details, admin, joiners }: UserPost, { ratings, secretStatus }: Verdict): CardHit {
  const { price, fee } = details;
  return {
    sharingPostId: details.id,
    postTitle: details.title,
    imagePath: details.image,
    monthlyPrice: price,
    feePrice: fee ?? zero(price),
    frequency: details.subscription,
    freeAvailability: details.freeSlots,
    tags: [details.serviceTag],
    secretStatus,
    joiners,
    admin: {
      userId: admin.id,
      adminName: admin.name,
      adminSurname: admin.surname,
      adminFullname: fullNameOf(admin),
      imagePath: admin.image,
      trust: admin.trust,
      ratings,
      verified: false,
    },
  };
}
