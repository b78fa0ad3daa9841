import { camelCase } from '@/lib/keyCase';
import { i18nInstance } from '@/lib/translation/i18nInstance';
import { textLanguage } from '@/lib/translation/languages';
import { type FailureKind, failureKind, isError, serverMessage } from './AppError';
import { isOutcomeUnknown } from './confirmChange';
import { failureTexts } from './failureTexts';

/** Where the app's texts have the words of each kind, for who needs a key. */
const keys: Record<Exclude<FailureKind, 'overtaken'>, string> = {
  unauthorised: 'Error.Auth.expiredToken',
  outdated: 'Error.outdated',
  busy: 'Error.HTTP.RATE_LIMITER_EXCEED',
  refused: 'Error.generic',
  unanswered: 'ConnectionError.message',
};

/** Who asks too often, or with an old session or build, is to know that; else what failed says more. */
const isAboutMatter = (kind: FailureKind): boolean => kind === 'refused' || kind === 'unanswered';

/** The reasons that a service gives, in any of its spellings: a code, which says more than the message beside it, "Server.X", "prefix: X". */
export function reasonsOf(failure: unknown): string[] {
  const body = isError(failure) ? failure : (Object(failure).data ?? failure);
  const message = serverMessage(body) ?? '';
  const { code, error } = Object(body);
  const given = [code, message, message.split(':')[1]?.trim(), error];
  const reasons = given.filter((reason): reason is string => typeof reason === 'string' && reason !== '');
  return [...reasons, ...reasons.map(camelCase)];
}

const textOf = (key: string): string => i18nInstance.t(key, { defaultValue: '' });

/**
 * The key of the text that tells a person why something failed. `general` names one of the texts in "Error", such as
 * "PostPayment.pay": it says what failed, and beside it stand the words for the reasons that the service may give. Nothing
 * when there is nothing to say, because somebody else is signed in by now.
 */
export function failureKey(failure: unknown, general?: string): string | undefined {
  const kind = failureKind(failure);
  if (kind === 'overtaken') return undefined;
  const topic = general?.includes('.') ? [`Error.${general.slice(0, general.lastIndexOf('.'))}.`] : [];
  const groups = [...topic, 'Error.Server.', 'Error.'];
  const worded = reasonsOf(failure).flatMap((reason) => groups.map((group) => group + reason));
  const known = worded.find(textOf);
  if (known) return known;
  return general && isAboutMatter(kind) ? `Error.${general}` : keys[kind];
}

const ownTexts = () => failureTexts[textLanguage(i18nInstance.language)];

/** Nobody knows whether a code has gone out. */
export const unknownCodeText = (): string => ownTexts().openCode;

/** Nobody knows whether a mail has gone out. */
export const unknownMailText = (): string => ownTexts().openMail;

/**
 * The words for a failure in the language on screen, for toasts, bars and dialogs, in the main app and in micro-frontends;
 * empty when there is nothing to say. Whoever has texts of their own hands over the general one as it stands, and the way to
 * those for a reason.
 */
export function failureText(
  failure: unknown,
  general?: string,
  ownWords?: (reason: string) => string | undefined,
): string {
  const kind = failureKind(failure);
  if (kind === 'overtaken') return '';
  if (isOutcomeUnknown(failure)) return ownTexts().openChange;
  const own = ownWords && reasonsOf(failure).map(ownWords).find(Boolean);
  const known = textOf(failureKey(failure, general) ?? '');
  return own || known || (isAboutMatter(kind) && general) || ownTexts()[kind];
}
