import { settings } from '@/services/settings';
import { FacebookLogin } from './FacebookLogin';
import { GoogleServices } from './GoogleServices';

/** Loads the providers' scripts in advance. If that fails, the sign-in loads them again. */
export async function preloadSocialLogin(): Promise<void> {
  if (!mayLoadOutsideScripts()) return;
  const { GOOGLE, FACEBOOK } = settings;
  await Promise.allSettled([GOOGLE && GoogleServices.load(), FACEBOOK && FacebookLogin.load()]);
}
