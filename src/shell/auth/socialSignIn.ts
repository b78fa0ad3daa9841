import { AppleLogin } from '@/device/social/AppleLogin';
import { FacebookLogin } from '@/device/social/FacebookLogin';
import { GoogleServices } from '@/device/social/GoogleServices';
import { type SocialPerson, socialPerson } from '@/device/social/SocialPerson';
import { LanguageStore } from '@/i18n/LanguageStore';
import { ErrorValue, failureKind, isError } from '@/services/AppError';
import { captchaHeader } from '@/services/captcha';
import { umsClient } from '@/services/clients';
import { recaptcha } from '../recaptcha';
import { TrackingStore } from '../TrackingStore';

/** What a log-in with a provider needs, and what a sign-up can start with. */
export interface SocialSignIn {
  socialAccessToken: string;
  name?: string;
  surname?: string;
  email?: string;
  lang?: string;
}

/** Somebody who closes the provider's window has changed their mind: that is no failure, there is just no answer. */
async function prepared(signIn: () => Promise<SocialPerson>): Promise<SocialSignIn | null> {
  try {
    const { token, ...person } = await signIn();
    return { socialAccessToken: token, ...person, lang: LanguageStore.l };
  } catch (failure) {
    console.warn('No sign-in by the provider', failure);
    return null;
  }
}

interface FacebookProfile {
  first_name: string;
  last_name: string;
  email: string | null;
}

/** Our service asks Facebook about the person. */
async function askFacebook(): Promise<SocialPerson> {
  const token = await FacebookLogin.login();
  const captcha = await recaptcha.getRecaptcha(recaptcha.isEnabled);
  if (captcha.status === 'EXPIRED') throw new Error('No captcha, no profile');
  const body = { provider: 'FACEBOOK', token };
  const profile = await umsClient.post<FacebookProfile>('/user', body, null, captchaHeader(captcha.token));
  if (!isError(profile)) {
    return socialPerson(token, {
      name: profile.first_name,
      surname: profile.last_name,
      email: profile.email,
    });
  }
  // Without an answer the log-in goes on all the same: it asks the same service, and says what is wrong.
  if (failureKind(profile) === 'unanswered') return { token };
  throw new Error(`Facebook doesn't vouch for the person (${profile.status})`);
}

export const v2PrepareGoogle = () => prepared(GoogleServices.auth);
export const v2PrepareFacebook = () => prepared(askFacebook);
export const v2PrepareApple = () => prepared(AppleLogin.authorize);

/** What the import of a person's contacts sends; the attribution goes along. */
export type SocialImport = SocialSignIn & Record<string, unknown>;

async function preparedImport(signIn: () => Promise<SocialSignIn>): Promise<SocialImport | ErrorValue> {
  try {
    return { ...(await signIn()), lang: LanguageStore.l, ...TrackingStore.tracking };
  } catch (failure) {
    return new ErrorValue({ code: 'SOCIAL_SIGN_IN', failure });
  }
}

export const prepareGoogleContacts = () =>
  preparedImport(async () => {
    const { token, email } = await GoogleServices.authContacts();
    return { socialAccessToken: token, email };
  });

export const prepareFacebook = () =>
  preparedImport(async () => ({ socialAccessToken: await FacebookLogin.login() }));
