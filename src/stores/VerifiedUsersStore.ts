import { BaseStore, createInstance } from '@/lib/BaseStore';
import { batch } from '@/lib/batch';
import { isError } from '@/services/AppError';
import { financialClient } from '@/services/clients';
import { loadWithRetry } from '@/services/onServiceBack';

type UserId = number | string;

/**
 * Which users have shown an identity document. This says nothing about who is signed in, so it outlives a sign-out.
 * Users without one are asked for again: they may verify any moment.
 */
export const VerifiedUsersStore = createInstance(
  class VerifiedUsersStore extends BaseStore {
    verifiedUsers = new Map<UserId, boolean>();

    debouncedLoad = batch((ids: UserId[]) => loadWithRetry(() => this.load(ids)));

    async load(ids: readonly UserId[]): Promise<boolean> {
      if (ids.length === 0) return true;
      const reply = await financialClient.post<Record<string, UserId>>('verified', ids);
      if (isError(reply)) return false;
      this.add(Object.values(reply ?? {}));
      // An answer that was on its way for long takes no shield back.
      this.add(
        ids.filter((id) => !this.isUserVerified(id)),
        false,
      );
      return true;
    }

    add(ids: readonly UserId[], isVerified = true): void {
      for (const id of ids) this.verifiedUsers.set(id, isVerified);
    }

    /** Undefined while nobody knows. */
    isUserVerified(id: UserId): boolean | undefined {
      return this.verifiedUsers.get(id);
    }
  },
);
