import { BaseStore, createStore } from '@/lib/BaseStore';
import { gather } from '@/lib/gather';
import { findOwnerStars, type StarsByOwner } from '@/services/groups/ownerStars';
import { loadWhenAnswered } from '@/services/whenAnswered';

/** So long an answer does for all the cards that come into view. */
const FRESH_MS = 8000;

/** What members think of those who run groups, as the cards of groups show it. */
export const OwnerStars = createStore(
  class OwnerStars extends BaseStore {
    /** Averages by the owner's id, null for who was never rated. They say nothing of who is signed in, so they stay. */
    starsCount: Record<number, StarsByOwner[number] | null> = {};

    getRatingStarsDebounced = gather((adminIds: number[]) =>
      loadWhenAnswered(() => this.getRatingStars(adminIds)),
    );

    /** When each of them was asked about. */
    #askedAt = new Map<number, number>();

    /** For a page that shows an owner: asks, unless that was a moment ago. */
    look(adminId: number | undefined): void {
      if (!adminId) return;
      const now = performance.now();
      const isFresh = now - (this.#askedAt.get(adminId) ?? Number.NEGATIVE_INFINITY) < FRESH_MS;
      if (isFresh && this.starsOf(adminId) !== undefined) return;
      this.#askedAt.set(adminId, now);
      this.getRatingStarsDebounced([adminId]);
    }

    getRatingStars(adminIds: readonly number[]): Promise<boolean | undefined> {
      // Every answer counts: each is about other people.
      return this.takeOver(findOwnerStars(adminIds), (stars) => {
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
