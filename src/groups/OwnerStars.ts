import { BaseStore, createStore } from '@/lib/BaseStore';
import { batch } from '@/lib/batch';
import { findOwnerStars, type StarsByOwner } from '@/services/groups/ownerStars';
import { loadWithRetry } from '@/services/onServiceBack';

/** What members think of those who run groups, as the cards of groups show it. */
export const OwnerStars = createStore(
  class OwnerStars extends BaseStore {
    /** Averages by the owner's id, null for who was never rated. They say nothing of who is signed in, so they stay. */
    starsCount: Record<number, StarsByOwner[number] | null> = {};

    /** Whatever asks at the same time is one request. */
    getRatingStarsDebounced = batch((adminIds: number[]) => loadWithRetry(() => this.load(adminIds)));

    private load(adminIds: readonly number[]): Promise<boolean | undefined> {
      // Every answer counts: each is about other people.
      return this.trackChange(findOwnerStars(adminIds), (stars) => {
        const unrated = Object.fromEntries(adminIds.map((id) => [id, null]));
        this.starsCount = { ...this.starsCount, ...unrated, ...stars };
      });
    }

    /** Null where nobody has rated them, undefined while nobody knows. */
    starsOf(adminId: number | null | undefined): number | null | undefined {
      const rating = this.starsCount[adminId ?? 0];
      return rating && (rating.stars ?? null);
    }
  },
);
