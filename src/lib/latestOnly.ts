/** Incremented at each sign-out, so that the next user doesn't get responses meant for the former one. */
let signOutCount = 0;

export function discardPendingResponses(): void {
  signOutCount += 1;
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
  let latestNumber = 0;
  return {
    start(): () => boolean {
      latestNumber += 1;
      const requestNumber = latestNumber;
      const signOutsAtStart = signOutCount;
      return () => requestNumber === latestNumber && signOutsAtStart === signOutCount;
    },
    cancel(): void {
      latestNumber += 1;
    },
  };
}
