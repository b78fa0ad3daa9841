import { LanguageStore } from '@/i18n/LanguageStore';
import { withQuery } from '@/lib/urls';
import { isError } from '@/services/AppError';
import { captchaHeader } from '@/services/captcha';
import { umsClient } from '@/services/clients';
import { dispatchPixel } from '@/services/pixel';
import { session } from '@/services/session';
import { TrackingStore } from '../TrackingStore';
import { prepareFacebook, prepareGoogle } from './socialSignIn';

/*
 * Legacy sign-in requests, replaced by `AuthClient`. They return errors instead of throwing, and all but
 * `v2Signup` leave it to the caller to start the session.
 */

interface TokenResponse {
  token: string;
}

type LinkParameters = Record<string, string | number | null | undefined>;

export const getEndpointWithParams = (endpoint: string, params: LinkParameters = {}): string =>
  withQuery(endpoint, Object.fromEntries(Object.entries(params).filter(([, value]) => value)));

const postWithCaptcha = (path: string) => (body: object, captchaToken?: string, params?: LinkParameters) =>
  umsClient.post<TokenResponse>(getEndpointWithParams(path, params), body, null, captchaHeader(captchaToken));

export const v2Login = postWithCaptcha('auth');
export const v2SocialLogin = postWithCaptcha('/user/v2/authorize');

export async function v2Signup(...args: Parameters<typeof v2Login>) {
  const response = await postWithCaptcha('/user/v2/create')(...args);
  if (isError(response)) return response;
  dispatchPixel('button-click-complete-sign-up');
  session.setToken(response.token);
  return response;
}

export const emailLogin = (email: string, password: string) =>
  umsClient.post<TokenResponse>('auth', { email, password }, null);

const createSocialLogin = (prepare: typeof prepareGoogle, path: string) => async () => {
  const profile = await prepare();
  return isError(profile) ? profile : umsClient.post<TokenResponse>(path, profile, null);
};

export const googleLogin = createSocialLogin(prepareGoogle, 'user/signUpGoogleUser');
export const facebookLogin = createSocialLogin(prepareFacebook, 'user/signUpFacebookUser');

interface NewUser {
  name: string;
  surname: string;
  email: string;
  password: string;
  policy: boolean;
  newsletter: boolean;
}

export const signUp = (newUser: NewUser) =>
  umsClient.post<TokenResponse>(
    'user/signUp',
    { ...newUser, lang: LanguageStore.l, ...TrackingStore.tracking },
    null,
  );
