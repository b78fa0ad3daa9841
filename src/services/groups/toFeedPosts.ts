import { imageAddress } from '../imageAddress';
import type { FeedPost } from './Group';
import { readHits } from './readHits';
import type { SharingPostHit } from './SharingPostHit';

function toFeedPost({ admin, active, secretStatus, ...hit }: SharingPostHit): FeedPost {
  return {
    admin: {
      id: admin.userId,
      image: imageAddress(admin.imagePath),
      name: admin.adminName,
      surname: admin.adminSurname,
      trust: admin.trust ?? hit.trust,
    },
    details: {
      id: hit.sharingPostId,
      title: hit.postTitle,
      image: hit.imagePath,
      price: hit.monthlyPrice,
      fee: hit.feePrice,
      frequency: hit.frequency,
      freeSlots: hit.freeAvailability,
      totalSlots: hit.totalAvailability,
      isPublic: !hit.hide,
      status: active === true ? 'active' : active || 'suspended',
      serviceId: hit.serviceId,
      serviceTag: hit.tags[0],
    },
    me: {},
    rating: secretStatus === 'MISSING' ? false : secretStatus,
  };
}

/** Search results as the cards show groups. */
export const toFeedPosts = (answer: object | null | undefined): FeedPost[] =>
  readHits(answer).map(toFeedPost);
