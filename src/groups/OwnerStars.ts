import { BaseStore, createStore } from '@/lib/BaseStore';
import { batch } from '@/lib/batch';
import { findOwnerStars, type StarsByOwner } from '@/services/groups/ownerStars';
import { loadWithRetry } from '@/services/onServiceBack';

/** Average ratings of group owners, for the group cards. */
export const OwnerStars = createStore(
  class OwnerStars extends BaseStore {
    /**
     * Averages by owner id; null for owners without ratings. Kept after sign-out, as they don't depend on the
     * user.
     */
    starsCount: Record<number, StarsByOwner[number] | null> = {};

    /** Combines concurrent calls into one request. */
    getRatingStarsDebounced = batch((adminIds: number[]) => loadWithRetry(() => this.load(adminIds)));

    private load(adminIds: readonly number[]): Promise<boolean | undefined> {
      // `trackRequest` would cancel the older of two requests, but each one is for different owners.
      return this.trackChange(findOwnerStars(adminIds), (stars) => {
        const unrated = Object.fromEntries(adminIds.map((id) => [id, null]));
        this.starsCount = { ...this.starsCount, ...unrated, ...stars };
      });
    }

    /** Returns null for owners without ratings, and undefined while the rating isn't loaded. */
    starsOf(adminId: number | null | undefined): number | null | undefined {
      const rating = this.starsCount[adminId ?? 0];
      return rating && (rating.stars ?? null);
    }
  },
);
