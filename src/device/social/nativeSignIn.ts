import { Capacitor, registerPlugin } from '@capacitor/core';
import type { LoginOptions, SocialLoginPlugin } from '@capgo/capacitor-social-login';
import { loadOnce } from '@/lib/loadOnce';
import { settings } from '@/services/settings';

const SocialLogin = registerPlugin<SocialLoginPlugin>('SocialLogin');

/** False in a browser, where each provider's own script does the same. */
export const hasNativeSignIn = (): boolean => Capacitor.isPluginAvailable('SocialLogin');

const start = loadOnce(() =>
  SocialLogin.initialize({
    google: { webClientId: settings.GOOGLE, iOSClientId: settings.GOOGLE_IOS },
    facebook: { appId: settings.FACEBOOK },
    apple: { clientId: settings.APPLE, redirectUrl: '' },
  }),
);

/** Signs in with an account that the phone knows. Fails when the person doesn't go through with it. */
export async function nativeSignIn<Provider extends LoginOptions['provider']>(
  options: Extract<LoginOptions, { provider: Provider }>,
) {
  await start();
  const { result } = await SocialLogin.login(options);
  return result;
}
