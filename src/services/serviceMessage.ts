import { errorMessage } from './AppError';
import { isOutcomeUnknown } from './confirmChange';

/**
 * What a service says about why it refused, as it stands; nothing when it says nothing, or nobody knows what became of it. A
 * code such as "invalid_code" is no sentence: `wordsFor` has the caller's words for it.
 */
export function serviceMessage(
  failure: unknown,
  wordsFor?: (code: string) => string | undefined,
): string | undefined {
  const message = isOutcomeUnknown(failure) ? undefined : errorMessage(Object(failure).data);
  return message && !/\s/.test(message) ? wordsFor?.(message) : message;
}
