import { PostStore } from '../PostStore';
import { RatingStore } from '../RatingStore';

/** Nobody is invited to an experience, nor to a group that isn't open yet. */
export const canBringFriends = (): boolean => !PostStore.isExperience && !PostStore.isInReview;

/** Whether somebody who doesn't run the group can do more with it than look. */
export const hasMoreActions = (): boolean =>
  canBringFriends() ||
  PostStore.isUserAccepted ||
  PostStore.isUserPending ||
  (PostStore.isUserJoined && Boolean(RatingStore.hasUserRatedGroup || PostStore.postDetails.canRefund));
