import { BaseStore, createInstance } from '@/lib/BaseStore';
import { batch } from '@/lib/batch';
import { isError } from '@/services/AppError';
import { financialClient } from '@/services/clients';
import { loadWithRetry } from '@/services/onServiceBack';

type UserId = number | string;

/**
 * Users who have verified their identity. Kept at sign-out, as it doesn't depend on the signed-in user.
 * Unverified users are requested again, because they can verify at any time.
 */
export const VerifiedUsersStore = createInstance(
  class VerifiedUsersStore extends BaseStore {
    verifiedUsers = new Map<UserId, boolean>();

    debouncedLoad = batch((ids: UserId[]) => loadWithRetry(() => this.load(ids)));

    async load(ids: readonly UserId[]): Promise<boolean> {
      if (ids.length === 0) return true;
      const response = await financialClient.post<Record<string, UserId>>('verified', ids);
      if (isError(response)) return false;
      this.add(Object.values(response ?? {}));
      // A late response doesn't revoke a verification.
      this.add(
        ids.filter((id) => !this.isUserVerified(id)),
        false,
      );
      return true;
    }

    add(ids: readonly UserId[], isVerified = true): void {
      for (const id of ids) this.verifiedUsers.set(id, isVerified);
    }

    isUserVerified(id: UserId): boolean | undefined {
      return this.verifiedUsers.get(id);
    }
  },
);
