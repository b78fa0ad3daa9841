import { Capacitor, registerPlugin } from '@capacitor/core';
import type { LoginOptions, SocialLoginPlugin } from '@capgo/capacitor-social-login';
import { loadOnce } from '@/lib/loadOnce';
import { settings } from '@/services/settings';

const SocialLogin = registerPlugin<SocialLoginPlugin>('SocialLogin');

/** False in browsers, which use the providers' scripts instead. */
export const hasNativeSignIn = (): boolean => Capacitor.isPluginAvailable('SocialLogin');

const initialize = loadOnce(() =>
  SocialLogin.initialize({
    google: { webClientId: settings.GOOGLE, iOSClientId: settings.GOOGLE_IOS },
    facebook: { appId: settings.FACEBOOK },
    apple: { clientId: settings.APPLE, redirectUrl: '' },
  }),
);

/** Signs in with an account of the phone. Rejects if the user cancels. */
export async function nativeSignIn<Provider extends LoginOptions['provider']>(
  options: Extract<LoginOptions, { provider: Provider }>,
) {
  await initialize();
  const { result } = await SocialLogin.login(options);
  return result;
}
