import { fullNameOf } from '@/kit/people/fullNameOf';
import type { FeedPost, SecretStatus } from '@/services/groups/Group';
import { hasPaidBefore } from '@/services/groups/hasPaidBefore';
import type { JoinerFace } from '@/services/groups/SharingPostHit';
import type { CardHit } from '../cards/useSharingCardProps';

export interface UserPost extends FeedPost {
  joiners?: JoinerFace[];
}

interface GroupRatings {
  ratings: number | undefined;
  secretStatus: SecretStatus | undefined;
}

/** Converts the group to the format of a search result. */
export function toHit(
  { details, admin, me, joiners = [] }: UserPost,
  { ratings, secretStatus }: GroupRatings,
): CardHit {
  return {
    sharingPostId: details.id,
    postTitle: details.title,
    imagePath: details.image,
    monthlyPrice: details.price,
    feePrice: details.fee,
    // Not `subscription`, which is how often the owner pays the provider.
    frequency: details.frequency,
    freeAvailability: details.freeSlots,
    tags: details.serviceTag ? [details.serviceTag] : [],
    secretStatus,
    joiners,
    isRenewal: hasPaidBefore(me),
    admin: {
      userId: admin.id,
      adminName: admin.name,
      adminSurname: admin.surname,
      adminFullname: fullNameOf(admin),
      imagePath: admin.image ?? undefined,
      trust: admin.trust,
      ratings,
      verified: false,
    },
  };
}
