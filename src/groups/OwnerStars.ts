import { BaseStore, createStore } from '@/lib/BaseStore';
import { gather } from '@/lib/gather';
import { findOwnerStars, type StarsByOwner } from '@/services/groups/ownerStars';

/** What members think of those who run groups, as the cards of groups show it. */
export const OwnerStars = createStore(
  class OwnerStars extends BaseStore {
    /** Averages by the owner's id. They say nothing of who is signed in, so they stay. */
    starsCount: StarsByOwner = {};

    getRatingStarsDebounced = gather((adminIds: number[]) => this.getRatingStars(adminIds));

    getRatingStars(adminIds: readonly number[]): Promise<boolean | undefined> {
      // Every answer counts: each is about other people.
      return this.takeOver(findOwnerStars(adminIds), (stars) => {
        this.starsCount = { ...this.starsCount, ...stars };
      });
    }
  },
);
