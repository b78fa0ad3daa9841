import { type ErrorValue, failureKind, isError, toResult } from './AppError';

const open = new WeakSet<object>();

/** Whether nobody knows how a change has ended that went through `settle`. */
export const isOutcomeUnknown = (failure: unknown): boolean => open.has(Object(failure));

/** What has run out of time goes on without us, and may be made after we have asked. */
const isOnItsWay = (failure: unknown): boolean =>
  Object(failure).name === 'AbortError' || Object(failure).code === 'ECONNABORTED';

/**
 * For a change that must not look lost when only its answer was: if it fails, the service is asked what now holds, and the
 * change counts as made when that is what was wanted.
 *
 *     await settle(fetchUms('/device/verifyDevice', …), () => fetchUms<boolean>('/device/isDeviceRegistered…'))
 *
 * A refusal is checked too: it may come because an earlier try has done it already. Browsers send a request again by
 * themselves when a kept connection breaks, and the user may have done the same in another tab. Gives the answer, or nothing
 * when only the question told that the change is made. Otherwise it fails as the change did; `isOpen` says whether it may
 * still be made, or the question has no answer either: only a plain false is a no.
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
