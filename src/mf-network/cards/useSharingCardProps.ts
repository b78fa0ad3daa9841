import { fullNameOf } from '@/kit/people/fullNameOf';
import { urlPath } from '@/lib/urls';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';
import { useDiscountedPostPrice } from '../data/useDiscountedPostPrice';
import { usePaidPeriod } from '../data/usePaidPeriod';
import type { SharingCardProps } from './SharingCardProps';

/** Fields of a search result that the cards need. */
export type CardHit = Pick<
  SharingPostHit,
  | 'sharingPostId'
  | 'postTitle'
  | 'imagePath'
  | 'monthlyPrice'
  | 'feePrice'
  | 'frequency'
  | 'freeAvailability'
  | 'tags'
  | 'secretStatus'
  | 'joiners'
  | 'admin'
> & {
  /** The user's next payment would be a renewal. Unknown in search results. */
  isRenewal?: boolean;
};

type SharingCardContent = Omit<SharingCardProps, 'onClick' | 'onClickAdmin'>;

/** Converts a search result to card props, with the price for this user. */
export function useSharingCardProps(hit: CardHit, noPromo = false): SharingCardContent {
  const [price, discounted] = useDiscountedPostPrice(hit, noPromo, hit.isRenewal);
  const { sharingPostId, postTitle, imagePath, freeAvailability, admin } = hit;
  const frequency = usePaidPeriod({ id: sharingPostId, frequency: hit.frequency });
  return {
    sharingPostId,
    tag: hit.tags.at(-1),
    title: postTitle,
    cover: imagePath,
    postUrl: urlPath`/post/${sharingPostId}`,
    price,
    discounted,
    frequency,
    freeAvailability,
    // Groups with a one-off payment are lessons, which have no credentials.
    secretStatus: frequency === 'once' ? undefined : hit.secretStatus,
    admin: {
      fullName: admin.adminFullname ?? fullNameOf({ name: admin.adminName, surname: admin.adminSurname }),
      profileUrl: urlPath`/profile/${admin.userId}`,
      profilePictureUrl: admin.imagePath,
      ratings: admin.ratings,
      trust: admin.trust,
      verified: admin.verified,
    },
    joiners: hit.joiners.map((joiner) => ({
      fullName: fullNameOf(joiner),
      profilePictureUrl: joiner.imagePath,
    })),
  };
}
