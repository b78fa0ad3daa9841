import { PostStore } from '../PostStore';
import { RatingStore } from '../RatingStore';

const isMember = () => PostStore.isUserJoined;
/** Whether the user has made a payment, which could be refunded. */
const hasPayment = () => PostStore.postDetails.walletActivityId !== undefined;

/** Actions of users who aren't the group's owner, with the conditions under which they are available. */
const conditions = {
  /** Experiences and groups that aren't open take no invitations. */
  invite: () => !PostStore.isExperience && !PostStore.isInReview && !PostStore.isClosed,
  editRating: () => isMember() && RatingStore.hasUserRatedGroup === true,
  askRefund: () => isMember() && hasPayment() && PostStore.postDetails.canRefund === true,
  cancelRefund: () => isMember() && hasPayment() && PostStore.postDetails.status === 'REFUND_PENDING',
  quit: () => isMember() && !PostStore.isExperience,
  cancel: () => PostStore.isUserAccepted || PostStore.isUserPending,
};

export type MoreAction = keyof typeof conditions;

export const moreActions = (): MoreAction[] =>
  (Object.keys(conditions) as MoreAction[]).filter((name) => conditions[name]());
