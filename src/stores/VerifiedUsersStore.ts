import { BaseStore, createInstance } from '@/lib/BaseStore';
import { gather } from '@/lib/gather';
import { isError } from '@/services/AppError';
import { financialClient } from '@/services/clients';

type UserId = number | string;

/**
 * Which users have shown an identity document. This says nothing about who is signed in, so it outlives a sign-out.
 * Users without one are asked for again: they may verify any moment.
 */
export const VerifiedUsersStore = createInstance(
  class VerifiedUsersStore extends BaseStore {
    verifiedUsers = new Set<UserId>();

    debouncedLoad = gather((ids: UserId[]) => this.load(ids));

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
