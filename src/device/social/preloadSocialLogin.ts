import { FacebookLogin } from './FacebookLogin';
import { GoogleServices } from './GoogleServices';

/** Gets the providers' scripts. One that doesn't come is asked for again at the press. */
export async function preloadSocialLogin(): Promise<void> {
  await Promise.allSettled([GoogleServices.load(), FacebookLogin.load()]);
}
