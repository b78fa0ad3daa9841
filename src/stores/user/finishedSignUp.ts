import { session, userOf } from '@/services/session';

let finishedUser = '';

/**
 * The user whose sign-up has just been completed. The service's own check may return false for a while
 * longer.
 */
export const finishedSignUp = {
  note(token: string): void {
    finishedUser = userOf(token);
  },

  get isOwn(): boolean {
    return finishedUser !== '' && finishedUser === userOf(session.token);
  },
};
