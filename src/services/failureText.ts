import { camelCase } from '@/lib/keyCase';
import { i18nInstance } from '@/lib/translation/i18nInstance';
import { textLanguage } from '@/lib/translation/languages';
import { type FailureKind, failureKind, isError, serverMessage } from './AppError';
import { isOutcomeUnknown } from './confirmChange';
import { failureTexts } from './failureTexts';

const generalKeys: Record<Exclude<FailureKind, 'overtaken'>, string> = {
  unauthorised: 'Error.Auth.expiredToken',
  outdated: 'Error.outdated',
  busy: 'Error.HTTP.RATE_LIMITER_EXCEED',
  refused: 'Error.generic',
  unanswered: 'ConnectionError.message',
};

/**
 * Whether to show the caller's message. For an expired session, a new version or too many requests, the
 * general message is more useful.
 */
const usesCallerMessage = (kind: FailureKind): boolean => kind === 'refused' || kind === 'unanswered';

/**
 * All spellings of a service's reason, e.g. "Server.X" or "prefix: X". The code comes first, as it is more
 * specific than the message.
 */
export function reasonsOf(failure: unknown): string[] {
  const body = isError(failure) ? failure : (Object(failure).data ?? failure);
  const message = serverMessage(body) ?? '';
  const { code, error } = Object(body);
  const spellings = [code, message, message.split(':')[1]?.trim(), error];
  const reasons = spellings.filter((reason): reason is string => typeof reason === 'string' && reason !== '');
  return [...reasons, ...reasons.map(camelCase)];
}

const textOf = (key: string): string => i18nInstance.t(key, { defaultValue: '' });

/**
 * Returns the translation key of the message for a failure, or undefined if no message should show because
 * another user has signed in.
 *
 * First looks for a message for the service's reason, e.g. in "Error.PostPayment" if `fallback` is
 * "PostPayment.pay". If there is none, uses `fallback`, which is a key below "Error".
 */
export function failureKey(failure: unknown, fallback?: string): string | undefined {
  const kind = failureKind(failure);
  if (kind === 'overtaken') return undefined;
  const topicPrefix = fallback?.includes('.')
    ? [`Error.${fallback.slice(0, fallback.lastIndexOf('.'))}.`]
    : [];
  const keyPrefixes = [...topicPrefix, 'Error.Server.', 'Error.'];
  const candidates = reasonsOf(failure).flatMap((reason) => keyPrefixes.map((group) => group + reason));
  const match = candidates.find(textOf);
  if (match) return match;
  return fallback && usesCallerMessage(kind) ? `Error.${fallback}` : generalKeys[kind];
}

const builtInTexts = () => failureTexts[textLanguage(i18nInstance.language)];

const textForUnknownOutcome = (key: string): string => textOf(key) || builtInTexts().unanswered;

/** Message for when it is unknown whether a verification code was sent. */
export const codeMaybeSentText = (): string => textForUnknownOutcome('Error.openCode');

/** Message for when it is unknown whether an e-mail was sent. */
export const mailMaybeSentText = (): string => textForUnknownOutcome('Error.openMail');

/**
 * Returns the message for a failure in the user's language, or an empty string if none should show. Works in
 * the main app and in micro-frontends.
 *
 * `fallback` is a key below "Error" (see `failureKey`) or a translated text. `textForReason` returns the
 * caller's own message for a reason, if it has one.
 */
export function failureText(
  failure: unknown,
  fallback?: string,
  textForReason?: (reason: string) => string | undefined,
): string {
  const kind = failureKind(failure);
  if (kind === 'overtaken') return '';
  if (isOutcomeUnknown(failure)) return textForUnknownOutcome('Error.openChange');
  const callerText = textForReason && reasonsOf(failure).map(textForReason).find(Boolean);
  const specific = textOf(failureKey(failure, fallback) ?? '');
  return callerText || specific || (usesCallerMessage(kind) && fallback) || builtInTexts()[kind];
}
