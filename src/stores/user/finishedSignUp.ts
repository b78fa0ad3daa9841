import { session, userOf } from '@/services/session';

let user = '';

/**
 * The user whose sign-up has just been completed. The service's own check may return false for a while
 * longer.
 */
export const finishedSignUp = {
  note(token: string): void {
    user = userOf(token);
  },

  get isOwn(): boolean {
    return user !== '' && user === userOf(session.token);
  },
};
