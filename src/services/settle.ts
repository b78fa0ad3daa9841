import { failureKind, isError, toResult } from './AppError';

/**
 * For a change that must not look lost when only its answer was: if it fails, the service is asked what now holds, and the
 * change counts as made when that is what was wanted.
 *
 *     await settle(fetchUms('/device/verifyDevice', …), () => fetchUms<boolean>('/device/isDeviceRegistered…'))
 *
 * A refusal is checked too: it may come because an earlier try has done it already. Browsers send a request again by
 * themselves when a kept connection breaks, and the user may have done the same in another tab. Gives the answer, or nothing
 * when only the question told that the change is made. Otherwise it fails as the change did.
 */
export async function settle<Answer>(
  change: Promise<Answer>,
  holds: (failure: unknown) => Promise<unknown>,
): Promise<Answer | undefined> {
  const [raised, answer] = await toResult(change);
  const failure = isError(answer) ? answer : raised;
  const mayHold = failure !== undefined && ['unanswered', 'refused'].includes(failureKind(failure));
  if (mayHold && (await holds(failure).catch(console.warn)) === true) return undefined;
  if (raised) throw raised;
  return answer;
}
