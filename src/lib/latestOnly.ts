/** Incremented at each sign-out, so that the next user doesn't get responses meant for the former one. */
let signOuts = 0;

export function discardPendingResponses(): void {
  signOuts += 1;
}

/**
 * Guards against stale responses. `start` returns a function that returns true until a newer request starts,
 * `cancel` is called or the user signs out:
 *
 *     const isCurrent = latest.start();
 *     const card = await loadCard();
 *     if (isCurrent()) show(card);
 *
 * In stores, use `trackRequest` instead.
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
