import { BaseStore, createStore } from '@/lib/BaseStore';
import { latestOnly } from '@/lib/latestOnly';
import { msUntilTokenExpiry, session } from '@/services/session';
import { UserRecord } from './UserRecord';

const latestStart = latestOnly();
/** The code for users got lost on the way. Most browsers ask for a file only once: it comes with the page anew. */
let hasLostCode = false;

/** Brings the signed-in user up. `status.user` says which screens come first, and when. */
export const UserStart = createStore(
  class UserStart extends BaseStore {
    async init(): Promise<boolean> {
      if (hasLostCode) {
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
      const code = await import('./UserLoading').catch(console.warn);
      hasLostCode = !code;
      if (!isCurrent()) return false;
      // Without its code the user is offered another try, as without an answer.
      if (!code) UserRecord.set('status.user', 'ERROR');
      const isLoaded = await code?.UserLoading.load(isCurrent);
      // What is still being asked for a user who isn't there needs no answer.
      if (!isLoaded && isCurrent()) latestStart.cancel();
      return Boolean(isLoaded);
    }
  },
);
