import { session } from './session';

/**
 * Tells whether a reply still counts. `start` begins a request and gives the question to ask when its reply is there:
 * the answer is no once a newer request has started, `cancel` was called, or another session holds.
 */
export function latestOnly() {
  let newest = 0;
  return {
    start(): () => boolean {
      newest += 1;
      const own = newest;
      const { token } = session;
      return () => own === newest && token === session.token;
    },
    cancel(): void {
      newest += 1;
    },
  };
}
