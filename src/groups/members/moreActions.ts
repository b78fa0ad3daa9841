import { PostStore } from '../PostStore';
import { RatingStore } from '../RatingStore';

const isMember = () => PostStore.isUserJoined;
/** A refund names the payment. */
const hasPayment = () => PostStore.postDetails.walletActivityId !== undefined;

/** What somebody who doesn't run the group may find to do with it, and when. */
const actions = {
  /** Nobody is invited to an experience, nor to a group that isn't open. */
  invite: () => !PostStore.isExperience && !PostStore.isInReview && !PostStore.isClosed,
  editRating: () => isMember() && RatingStore.hasUserRatedGroup === true,
  askRefund: () => isMember() && hasPayment() && PostStore.postDetails.canRefund === true,
  cancelRefund: () => isMember() && hasPayment() && PostStore.postDetails.status === 'REFUND_PENDING',
  quit: () => isMember() && !PostStore.isExperience,
  cancel: () => PostStore.isUserAccepted || PostStore.isUserPending,
};

export type MoreAction = keyof typeof actions;

/** What there is to do just now, in the order in which it is offered. */
export const moreActions = (): MoreAction[] =>
  (Object.keys(actions) as MoreAction[]).filter((name) => actions[name]());
