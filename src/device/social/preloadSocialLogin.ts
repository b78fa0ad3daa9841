import { settings } from '@/services/settings';
import { FacebookLogin } from './FacebookLogin';
import { GoogleServices } from './GoogleServices';

/** Gets the providers' scripts. One that doesn't come is asked for again at the press. */
export async function preloadSocialLogin(): Promise<void> {
  if (!mayLoadOutsideScripts()) return;
  const { GOOGLE, FACEBOOK } = settings;
  await Promise.allSettled([GOOGLE && GoogleServices.load(), FACEBOOK && FacebookLogin.load()]);
}
