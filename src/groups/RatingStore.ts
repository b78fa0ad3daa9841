import { BaseStore, createStore } from '@/lib/BaseStore';
import { combineStores } from '@/lib/combineStores';
import { withQuery } from '@/lib/urls';
import { isError } from '@/services/AppError';
import { feedbackClient } from '@/services/clients';
import { confirmChange } from '@/services/confirmChange';
import { ToastStore } from '@/stores/ToastStore';
import { OwnerStars } from './OwnerStars';
import { PostStore } from './PostStore';

const AppRating = createStore(
  class AppRating extends BaseStore {
    async getHasUserRatedApp(): Promise<boolean | undefined> {
      const path = withQuery('/rating/hasUserRatedEntity', { entity: 'mobile_app' });
      const hasRated = await feedbackClient.get<boolean>(path);
      return isError(hasRated) ? undefined : hasRated;
    }

    async rateApp(stars: number): Promise<boolean> {
      const rating = feedbackClient.post('/rating/rateEntity', { stars, reviewedEntity: 'mobile_app' });
      const isSent = await this.trackChange(
        confirmChange(rating, this.getHasUserRatedApp),
        () => undefined,
        (failure) => ToastStore.failure(failure, 'AppReview.rate'),
      );
      return isSent === true;
    }
  },
);

/** Ratings of group owners, and the user's own ratings of the open group and of the app. */
export const RatingStore = combineStores(() => PostStore.group.rating, OwnerStars, AppRating);
