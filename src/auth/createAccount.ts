import { withTimeout } from '@/lib/withTimeout';
import { failureKind, isError } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import { dispatchPixel } from '@/services/pixel';
import type { UserInfo } from '@/services/records';
import { session } from '@/services/session';
import { tagEvent } from '@/services/tagEvent';
import { AppShellStore } from '@/stores/AppShellStore';
import { AuthClient, type AuthRequestOptions, type AuthSession } from '@/stores/auth/AuthClient';
import { recaptcha } from '@/stores/auth/recaptcha';
import { keepInvitation } from '@/stores/friendInvitation';
import { LoaderStore } from '@/stores/LoaderStore';
import { TrackingStore } from '@/stores/TrackingStore';
import { finishedSignUp } from '@/stores/user/finishedSignUp';
import { birthdayText } from '@/ui/fields/birthday';
import { isRegistrationCompleted } from './registration';
import { type SignUpPayload, SignUpStore } from './SignUpStore';
import { tellSignUpFailure } from './tellSignUpFailure';

/** The service's status for an address that has an account. */
const ADDRESS_TAKEN = 409;

function credentialsOf(payload: SignUpPayload, username: string) {
  return payload.provider === 'INTERNAL'
    ? { provider: payload.provider, username, password: payload.password }
    : { provider: payload.provider, username, token: payload.token };
}

/** The record that the service makes an account of. */
function signUpRecord(payload: SignUpPayload, promoCode: string | null) {
  const { name, surname, email, birthday, country, state, city, newsletter } = SignUpStore.details;
  return {
    name: name.trim(),
    surname: surname.trim(),
    email: email.trim(),
    lang: null,
    birthday: birthdayText(birthday),
    country3: country,
    state: state || null,
    city: city || null,
    promoCode,
    policy: true,
    newsletter,
    credentials: credentialsOf(payload, email.trim()),
    promo: TrackingStore.v2TrackingReferral,
    utm: TrackingStore.v2TrackingUtm,
    ab: TrackingStore.v2TrackingAb,
    experiment: TrackingStore.v2TrackingExperiment,
    affiliate: TrackingStore.v2TrackingAffiliate,
  };
}

/** Nobody has been through the welcome with the account yet. */
async function isUnused({ token }: AuthSession): Promise<boolean> {
  const user = await umsClient.get<UserInfo>('getUserInfo', token);
  return !isError(user) && !user.firstTime;
}

/** What a sign-up ends in. */
interface NewAccount {
  reply: AuthSession;
  /** Nobody has been inside with it yet. */
  isNew: boolean;
}

/**
 * Makes the account. It may be there although the answer got lost, or although the address is taken: browsers send a request
 * again by themselves when a connection breaks. Then its owner can log in with it, who may also have had it for long.
 */
async function openAccount(
  record: ReturnType<typeof signUpRecord>,
  options: AuthRequestOptions,
): Promise<NewAccount> {
  try {
    const reply = await AuthClient.signUp(record, options);
    finishedSignUp.note(reply.token);
    return { reply, isNew: true };
  } catch (failure) {
    const isPerhapsThere = failureKind(failure) === 'unanswered' || Object(failure).status === ADDRESS_TAKEN;
    if (!isPerhapsThere) throw failure;
    // A token counts once.
    const { status, token: recaptchaToken } = await recaptcha.getForGuest();
    if (status === 'EXPIRED') throw failure;
    const reply = await AuthClient.signIn(record.credentials, { ...options, recaptchaToken }).catch(() => {
      throw failure;
    });
    return { reply, isNew: await isUnused(reply) };
  }
}

function tellOfSignUp(): void {
  dispatchPixel('Generic-Subscriber');
  tagEvent('registration');
  if (TrackingStore.skipOnBoarding) dispatchPixel('Public-Network-Subscriber-IT');
}

/** Makes the account and signs its owner in. */
export async function createAccount(
  payload: SignUpPayload,
  params: AuthRequestOptions['params'],
): Promise<boolean> {
  const captcha = await recaptcha.getForGuest();
  if (captcha.status === 'EXPIRED') return false;
  await withTimeout(SignUpStore.checkPromoCode());
  const promoCode = SignUpStore.promoCode.trim();
  // A code that nobody could check goes along, and the service decides.
  const isWrong = SignUpStore.promoCodeData?.isValid === false;
  const record = signUpRecord(payload, isWrong ? null : promoCode || null);

  LoaderStore.show('Login.loader');
  try {
    const options = { recaptchaToken: captcha.token, params };
    const { reply, isNew } = await openAccount(record, options);
    // The answer about the code may have come meanwhile.
    const { promoCodeData: promo } = SignUpStore;
    if (isNew && promo?.isValid && promo.promoCodeType === 'VANITY_CODE') {
      await keepInvitation({ email: record.email, value: { ...promo, promoCode } }).catch((failure) =>
        console.warn('There will be no welcome by the friend who invited', failure),
      );
    }
    // Whoever comes in before the service has finished is asked for everything once more.
    await withTimeout(isRegistrationCompleted(reply.token));
    await AppShellStore.onAuthSuccess(reply, true);
    if (session.token !== reply.token) return false;
    if (isNew) tellOfSignUp();
  } catch (failure) {
    console.error('No account was made', failure);
    tellSignUpFailure(failure);
    return false;
  } finally {
    LoaderStore.hide();
  }

  SignUpStore.reset();
  return true;
}
