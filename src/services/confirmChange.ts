import { type ErrorValue, failureKind, isError, toResult } from './AppError';

const unknownOutcomes = new WeakSet<object>();

/** True if the service may or may not have made the change: see `confirmChange`. */
export const isOutcomeUnknown = (failure: unknown): boolean => unknownOutcomes.has(Object(failure));

/** Whether a request has timed out. The service may still make the change later. */
const hasTimedOut = (failure: unknown): boolean =>
  Object(failure).name === 'AbortError' || Object(failure).code === 'ECONNABORTED';

/**
 * For changes that are accepted only once. If the request fails, `checkIfMade` checks whether the change was made
 * anyway:
 *
 *     await confirmChange(postUms('/device/verifyDevice', body), () => isDeviceRegistered(uuid));
 *
 * Refusals are checked too: the browser sends a request again by itself when a connection breaks, and the
 * second one is refused because the first has succeeded.
 *
 * Resolves with the response, or with undefined if only the check shows that the change was made. Otherwise
 * fails like the request. If the check fails too, or the request has timed out, `isOutcomeUnknown` is true
 * for the failure.
 */
export async function confirmChange<Result>(
  change: Promise<Result>,
  checkIfMade: (failure: unknown) => Promise<boolean | ErrorValue | undefined>,
): Promise<Result | undefined> {
  const [thrownError, result] = await toResult(change);
  const failure = isError(result) ? result : thrownError;
  const kind = failure && failureKind(failure);
  if (kind === 'unanswered' || kind === 'refused') {
    const isMade = await checkIfMade(failure).catch(console.warn);
    if (isMade === true) return undefined;
    if (kind === 'unanswered' && (isMade !== false || hasTimedOut(failure)))
      unknownOutcomes.add(Object(failure));
  }
  if (thrownError) throw thrownError;
  return result;
}
