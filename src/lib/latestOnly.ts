/** Rises with every sign-out: an answer to somebody who has left is nobody's business any more. */
let signOuts = 0;

export function discardPendingResponses(): void {
  signOuts += 1;
}

/**
 * The one guard against answers that come too late, for stores (which have it in `ask`), hooks and whatever takes several
 * steps. `start` begins a question and gives what to ask when its answer is there: no once a newer question has started,
 * `cancel` was called, or the user has signed out.
 */
export function latestOnly() {
  let newest = 0;
  return {
    start(): () => boolean {
      newest += 1;
      const own = newest;
      const since = signOuts;
      return () => own === newest && since === signOuts;
    },
    cancel(): void {
      newest += 1;
    },
  };
}
