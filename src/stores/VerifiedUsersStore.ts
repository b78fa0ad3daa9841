import { BaseStore, createInstance } from '@/lib/BaseStore';
import { isError } from '@/services/AppError';
import { financialClient } from '@/services/clients';

type UserId = number | string;

/** Badges of one screen appear together: what they ask within this time goes out as one request. */
const GATHERING_MS = 200;

/**
 * Which users have shown an identity document. This says nothing about who is signed in, so it outlives a sign-out.
 * Users without one are asked for again: they may verify any moment.
 */
export const VerifiedUsersStore = createInstance(
  class VerifiedUsersStore extends BaseStore {
    verifiedUsers = new Set<UserId>();

    #waiting = new Set<UserId>();
    #timer: ReturnType<typeof setTimeout> | undefined;

    debouncedLoad(ids: readonly UserId[]): void {
      for (const id of ids) this.#waiting.add(id);
      clearTimeout(this.#timer);
      this.#timer = setTimeout(() => {
        const waiting = [...this.#waiting];
        this.#waiting.clear();
        void this.load(waiting);
      }, GATHERING_MS);
    }

    async load(ids: readonly UserId[]): Promise<void> {
      if (ids.length === 0) return;
      const reply = await financialClient.post<Record<string, UserId>>('verified', ids);
      if (!isError(reply)) this.add(Object.values(reply ?? {}));
    }

    add(ids: readonly UserId[]): void {
      for (const id of ids) this.verifiedUsers.add(id);
    }

    isUserVerified(id: UserId): boolean {
      return this.verifiedUsers.has(id);
    }
  },
);
