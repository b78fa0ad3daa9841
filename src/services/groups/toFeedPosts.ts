import { imageUrl } from '../imageUrl';
import type { FeedPost } from './Group';
import { readHits } from './readHits';
import type { SharingPostHit } from './SharingPostHit';

/** Includes fields that the cards don't show: features get the whole group when a card is pressed. */
function toFeedPost(hit: SharingPostHit) {
  const { admin, active, secretStatus } = hit;
  return {
    admin: {
      id: admin.userId,
      image: imageUrl(admin.imagePath),
      name: admin.adminName,
      surname: admin.adminSurname,
      trust: hit.trust,
      ...admin,
    },
    details: {
      id: hit.sharingPostId,
      title: hit.postTitle,
      postDescription: hit.postDescription,
      image: hit.imagePath,
      price: hit.monthlyPrice,
      fee: hit.feePrice,
      frequency: hit.frequency,
      subscription: hit.frequency.toUpperCase(),
      freeSlots: hit.freeAvailability,
      totalSlots: hit.totalAvailability,
      isPublic: !hit.hide,
      status: active === true ? ('active' as const) : active || ('suspended' as const),
      serviceId: hit.serviceId,
      serviceGroupId: hit.version,
      serviceTag: hit.tags[0],
      createdAt: hit.createdAt,
      updatedAt: hit.updatedAt,
      // The time of the last change. The service's own `version` is the id of the service's group.
      version: hit.updatedAt,
      category: hit.category,
      categoryId: hit.categoryId,
      joiners: hit.joiners,
      marketCountry: hit.marketCountry,
      points: hit.points,
      relation: hit.relation,
      secretStatus,
    },
    me: {},
    rating: secretStatus === 'MISSING' ? (false as const) : secretStatus,
  };
}

export const toFeedPosts = (response: object | null | undefined): FeedPost[] =>
  readHits(response).map(toFeedPost);
