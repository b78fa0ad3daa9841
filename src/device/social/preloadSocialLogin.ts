import { whenIdle } from '@/lib/whenIdle';
import { FacebookLogin } from './FacebookLogin';
import { GoogleServices } from './GoogleServices';

/**
 * Gets the providers' scripts once the screen is usable: browsers only let a log-in window open right after the press.
 * A script that doesn't come is asked for again at the press.
 */
export async function preloadSocialLogin(): Promise<void> {
  await whenIdle();
  await Promise.allSettled([GoogleServices.load(), FacebookLogin.load()]);
}
