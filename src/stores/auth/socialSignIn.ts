import { AppleLogin } from '@/device/social/AppleLogin';
import { FacebookLogin, TRACKING_REFUSED } from '@/device/social/FacebookLogin';
import { GoogleServices } from '@/device/social/GoogleServices';
import { isDismissal } from '@/device/social/isDismissal';
import { isWindowBlocked } from '@/device/social/isWindowBlocked';
import { type SocialProfile, toSocialProfile } from '@/device/social/SocialProfile';
import { LanguageStore } from '@/i18n/LanguageStore';
import type { TextKey } from '@/i18n/Texts';
import { ErrorValue, isError } from '@/services/AppError';
import { captchaHeader } from '@/services/captcha';
import { umsClient } from '@/services/clients';
import { TrackingStore } from '../TrackingStore';
import { recaptcha } from './recaptcha';

interface SocialSignIn {
  socialAccessToken: string;
  name?: string;
  surname?: string;
  email?: string;
  lang?: string;
}

/** Message for a failure that the user can do something about. */
function textKeyOf(failure: unknown): TextKey | undefined {
  if (isWindowBlocked(failure)) return 'Error.Auth.windowBlocked';
  const { code, details } = Object(failure);
  // Google's script reports this where the browser blocks the cookies of other sites, as in private windows.
  if (/cookies are not enabled/i.test(details)) return 'Error.Auth.cookiesRefused';
  return code === TRACKING_REFUSED ? 'Error.Auth.trackingRefused' : undefined;
}

/**
 * Signs in with a provider. Resolves to null when the user closes the provider's window or doesn't pass the
 * captcha. Rejects on any other failure, with the `textKey` of its message if there is one.
 */
async function prepareSignIn(signIn: () => Promise<SocialProfile | null>): Promise<SocialSignIn | null> {
  try {
    const profile = await signIn();
    if (!profile) return null;
    const { token, ...details } = profile;
    return { socialAccessToken: token, ...details, lang: LanguageStore.l };
  } catch (failure) {
    if (isDismissal(failure)) return null;
    throw Object.assign(Object(failure), { textKey: textKeyOf(failure) });
  }
}

interface FacebookProfile {
  first_name: string;
  last_name: string;
  email?: string;
}

/** The profile comes from our own service, which requests it from Facebook. */
async function fetchFacebookProfile(): Promise<SocialProfile | null> {
  const token = await FacebookLogin.login();
  const captcha = await recaptcha.getForGuest();
  if (captcha.status === 'EXPIRED') return null;
  const body = { provider: 'FACEBOOK', token };
  const profile = await umsClient.post<FacebookProfile>('/user', body, null, captchaHeader(captcha.token));
  if (isError(profile)) throw profile;
  const { first_name: name, last_name: surname, email } = profile;
  return toSocialProfile(token, { name, surname, email });
}

export const v2PrepareGoogle = () => prepareSignIn(GoogleServices.auth);
export const v2PrepareFacebook = () => prepareSignIn(fetchFacebookProfile);
export const v2PrepareApple = () => prepareSignIn(AppleLogin.authorize);

/** Request body of the contacts import and the legacy sign-ups, with the attribution. */
type SocialImport = SocialSignIn & Record<string, unknown>;

async function prepareImport(signIn: () => Promise<SocialSignIn>): Promise<SocialImport | ErrorValue> {
  try {
    return { ...(await signIn()), lang: LanguageStore.l, ...TrackingStore.tracking };
  } catch (failure) {
    return new ErrorValue({ code: 'SOCIAL_SIGN_IN', failure });
  }
}

export const prepareGoogle = () =>
  prepareImport(async () => {
    const { token, email } = await GoogleServices.auth();
    return { socialAccessToken: token, email };
  });

export const prepareGoogleContacts = () =>
  prepareImport(async () => {
    const { token, email } = await GoogleServices.authContacts();
    return { socialAccessToken: token, email };
  });

export const prepareFacebook = () =>
  prepareImport(async () => ({
    socialAccessToken: await FacebookLogin.login({ auth_type: 'rerequest' }),
  }));
