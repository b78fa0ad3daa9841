import { type ErrorValue, failureKind, isError, toResult } from './AppError';

const open = new WeakSet<object>();

/** Whether it is unknown if a change was made. Only true for failures of `confirmChange`. */
export const isOutcomeUnknown = (failure: unknown): boolean => open.has(Object(failure));

/** After a timeout, the service may still make the change later. */
const isOnItsWay = (failure: unknown): boolean =>
  Object(failure).name === 'AbortError' || Object(failure).code === 'ECONNABORTED';

/**
 * For changes that are accepted only once. If the request fails, `holds` checks whether the change was made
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
export async function confirmChange<Answer>(
  change: Promise<Answer>,
  holds: (failure: unknown) => Promise<boolean | ErrorValue | undefined>,
): Promise<Answer | undefined> {
  const [raised, answer] = await toResult(change);
  const failure = isError(answer) ? answer : raised;
  const kind = failure && failureKind(failure);
  if (kind === 'unanswered' || kind === 'refused') {
    const isMade = await holds(failure).catch(console.warn);
    if (isMade === true) return undefined;
    if (kind === 'unanswered' && (isMade !== false || isOnItsWay(failure))) open.add(Object(failure));
  }
  if (raised) throw raised;
  return answer;
}
