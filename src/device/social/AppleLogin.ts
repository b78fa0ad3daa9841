import { injectScript } from '@/lib/injectScript';
import { loadOnce } from '@/lib/loadOnce';
import { settings } from '@/services/settings';
import { hasNativeSignIn, nativeSignIn } from './nativeSignIn';
import { type SocialProfile, toSocialProfile } from './SocialProfile';

interface AppleResponse {
  authorization: { id_token?: string };
  /** Only sent when the user signs in with us for the first time. */
  user?: { email?: string; name?: { firstName?: string; lastName?: string } };
}

declare const AppleID: {
  auth: {
    init(options: { clientId: string; scope: string; redirectURI: string; usePopup: true }): void;
    signIn(): Promise<AppleResponse>;
  };
};

const loadScript = loadOnce(async () => {
  await injectScript({ src: settings.APPLE_SCRIPT });
  const { origin } = window.location;
  AppleID.auth.init({ clientId: settings.APPLE, scope: 'name email', redirectURI: origin, usePopup: true });
});

async function signInBrowser(): Promise<SocialProfile> {
  await loadScript();
  const { authorization, user } = await AppleID.auth.signIn();
  const { firstName, lastName } = user?.name ?? {};
  return toSocialProfile(authorization.id_token, { name: firstName, surname: lastName, email: user?.email });
}

async function signInPhone(): Promise<SocialProfile> {
  const options = { scopes: ['email', 'name'] };
  const { idToken, profile } = await nativeSignIn<'apple'>({ provider: 'apple', options });
  const { givenName, familyName, email } = profile;
  return toSocialProfile(idToken, { name: givenName, surname: familyName, email });
}

export const AppleLogin = {
  authorize: (): Promise<SocialProfile> => (hasNativeSignIn() ? signInPhone() : signInBrowser()),
};
