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
    /** Of whom the service has said whether they have. */
    private known = new Set<UserId>();

    debouncedLoad = gather((ids: UserId[]) => this.load(ids));

    async load(ids: readonly UserId[]): Promise<void> {
      if (ids.length === 0) return;
      const reply = await financialClient.post<Record<string, UserId>>('verified', ids);
      if (isError(reply)) return;
      for (const id of ids) this.known.add(id);
      this.add(Object.values(reply ?? {}));
    }

    add(ids: readonly UserId[]): void {
      for (const id of ids) this.verifiedUsers.add(id);
    }

    /** Undefined while nobody knows. */
    isUserVerified(id: UserId): boolean | undefined {
      return this.verifiedUsers.has(id) || (this.known.has(id) ? false : undefined);
    }
  },
);
