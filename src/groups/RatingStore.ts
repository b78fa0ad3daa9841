import { withQuery } from '@/lib/address';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { joinStores } from '@/lib/joinStores';
import { isError } from '@/services/AppError';
import { feedbackClient } from '@/services/clients';
import { settle } from '@/services/settle';
import { ToastStore } from '@/stores/ToastStore';
import { OwnerStars } from './OwnerStars';
import { PostStore } from './PostStore';

/** From 0 to 5, in steps of a half. */
export interface UserRating {
  starsSpeed: number;
  starsKindness: number;
  starsCommunication: number;
}

export interface GroupRating extends UserRating {
  adminId: number;
  sharingPostId: number;
}

const OwnRating = createStore(
  class OwnRating extends BaseStore {
    /** Of the group last asked about; undefined while nobody knows. */
    hasUserRatedGroup: boolean | undefined;
    /** The dialog is asked to be open. */
    isOpen!: boolean;
    /** The user's own rating of the group last asked about. */
    userRating!: Partial<UserRating>;

    override factory() {
      this.hasUserRatedGroup = undefined;
      this.isOpen = false;
      this.userRating = {};
    }

    async sendGroupRating(rating: GroupRating): Promise<true | null> {
      const { sharingPostId, adminId: _adminId, ...stars } = rating;
      const isSent = await this.takeOver(
        feedbackClient.post('/rating/rateUser', rating),
        () => {
          if (PostStore.post.id !== sharingPostId) return;
          this.hasUserRatedGroup = true;
          this.userRating = stars;
        },
        (failure) => ToastStore.failure(failure, 'RatingPopup.send'),
      );
      return isSent ? true : null;
    }

    hasUserRated(sharingPostId: number | string): Promise<boolean | undefined> {
      this.hasUserRatedGroup = undefined;
      const answer = feedbackClient.get<boolean>(withQuery('/rating/hasUserRated', { sharingPostId }));
      return this.ask('hasUserRatedGroup', answer, (hasRated) => {
        this.hasUserRatedGroup = hasRated;
      });
    }

    /** Not rated yet: an empty record, never what was said of another group. */
    getUserRating(sharingPostId: number | string): Promise<boolean | undefined> {
      this.userRating = {};
      const answer = feedbackClient.get<UserRating | null>(
        withQuery('rating/findUserRating', { sharingPostId }),
      );
      return this.ask('userRating', answer, (rating) => {
        this.userRating = { ...rating };
      });
    }

    /** Undefined when there was no answer. */
    async getHasUserRatedApp(): Promise<boolean | undefined> {
      const path = withQuery('/rating/hasUserRatedEntity', { entity: 'mobile_app' });
      const hasRated = await feedbackClient.get<boolean>(path);
      return isError(hasRated) ? undefined : hasRated;
    }

    async rateApp(stars: number): Promise<boolean> {
      const rating = feedbackClient.post('/rating/rateEntity', { stars, reviewedEntity: 'mobile_app' });
      const isSent = await this.takeOver(
        settle(rating, this.getHasUserRatedApp),
        () => undefined,
        (failure) => ToastStore.failure(failure, 'AppReview.rate'),
      );
      return isSent === true;
    }

    clearStore() {
      this.isOpen = false;
    }

    get canUserOpenRatingBanner(): boolean {
      return this.hasUserRatedGroup === false && PostStore.isUserJoinedOrSuspended;
    }

    /** Not before the stars are known: sending would take them back. */
    get canUserEditRatingBanner(): boolean {
      const isKnown = this.userRating.starsSpeed !== undefined;
      return this.hasUserRatedGroup === true && isKnown && PostStore.isUserJoinedOrSuspended;
    }

    get canUserOpenRatingPopup(): boolean {
      return this.canUserOpenRatingBanner && this.isOpen;
    }

    get canUserEditRatingPopup(): boolean {
      return this.canUserEditRatingBanner && this.isOpen;
    }
  },
);

/** What members think of those who run groups, and whether the user has said so too. */
export const RatingStore = joinStores(OwnRating, OwnerStars);
