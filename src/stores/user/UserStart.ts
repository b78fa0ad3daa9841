import { BaseStore, createStore } from '@/lib/BaseStore';
import { latestOnly } from '@/lib/latestOnly';
import { msUntilTokenExpiry, session } from '@/services/session';
import { UserRecord } from './UserRecord';

const latestStart = latestOnly();
/**
 * Whether the code for signed-in users failed to load. Most browsers don't request a failed module again, so
 * the page has to be reloaded.
 */
let hasChunkFailed = false;

/** Starts the app for the signed-in user. `UserRecord.status.user` determines the first screen. */
export const UserStart = createStore(
  class UserStart extends BaseStore {
    async init(): Promise<boolean> {
      if (hasChunkFailed) {
        window.location.reload();
        return false;
      }
      const isCurrent = latestStart.start();
      UserRecord.setPending();
      await UserRecord.fromStorage();
      if (!isCurrent()) return false;
      if (msUntilTokenExpiry(session.token) <= 0) {
        UserRecord.set('status.user', 'EXPIRED');
        return false;
      }
      const userLoadingModule = await import('./UserLoading').catch(console.warn);
      hasChunkFailed = !userLoadingModule;
      if (!isCurrent()) return false;
      // Offers a retry, as after a failed request.
      if (!userLoadingModule) UserRecord.set('status.user', 'ERROR');
      const isLoaded = await userLoadingModule?.UserLoading.load(isCurrent);
      // Discards the responses of requests that are still pending.
      if (!isLoaded && isCurrent()) latestStart.cancel();
      return Boolean(isLoaded);
    }
  },
);
