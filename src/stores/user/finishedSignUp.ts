import { session, userOf } from '@/services/session';

let user = '';

/** Whose account the service has taken as complete. Its own check may say no for a while longer. */
export const finishedSignUp = {
  note(token: string): void {
    user = userOf(token);
  },

  get isOwn(): boolean {
    return user !== '' && user === userOf(session.token);
  },
};
