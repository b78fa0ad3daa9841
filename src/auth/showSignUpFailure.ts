import { LanguageStore } from '@/i18n/LanguageStore';
import { runtimeKey } from '@/i18n/Texts';
import { failureKind, isRateLimited, serverMessage } from '@/services/AppError';
import { ToastStore } from '@/stores/ToastStore';

/** Refusals with a translated message, by a part of the server's message. */
const knownRefusals = {
  InvalidPromoCode: 'PostSignUp.invalidPromoCode',
  SocialEmailMissing: 'PostSignUp.SocialEmailMissing',
  'Country not applicable': 'PostSignUp.countryNotApplicable',
};

export function showSignUpFailure(failure: unknown): void {
  const { status } = Object(failure);
  const message = failureKind(failure) === 'unanswered' ? '' : (serverMessage(failure) ?? '');
  const errorKey = Object.entries(knownRefusals).find(([part]) => message.includes(part))?.[1];
  if (isRateLimited(failure)) ToastStore.error('HTTP.RATE_LIMITER_EXCEED');
  else if (status === 409) ToastStore.error('SignUp.usedEmail');
  else if (errorKey) ToastStore.error(errorKey);
  else if (LanguageStore.get(runtimeKey(`Error.${message}`))) ToastStore.error(message);
  // Server messages with spaces are readable sentences, others are codes.
  else if (/\s/.test(message)) ToastStore.error(message, undefined, undefined, '');
  // The provider's token has expired.
  else if (status === 401) ToastStore.error('Auth.expiredToken');
  else ToastStore.failure(failure);
}
