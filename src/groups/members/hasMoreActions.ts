import { PostStore } from '../PostStore';
import { RatingStore } from '../RatingStore';

/** Whether somebody who doesn't run the group can do more with it than look: nobody is invited to an experience. */
export const hasMoreActions = (): boolean =>
  !PostStore.isExperience ||
  PostStore.isUserAccepted ||
  PostStore.isUserPending ||
  (PostStore.isUserJoined && Boolean(RatingStore.hasUserRatedGroup || PostStore.postDetails.canRefund));
