import { useEffect } from 'react';
import { whenIdle } from '@/lib/whenIdle';

async function preload(): Promise<void> {
  await whenIdle();
  const [{ preloadSocialLogin }] = await Promise.all([
    import('@/device/social/preloadSocialLogin'),
    import('./socialSignIn'),
  ]);
  await preloadSocialLogin();
}

/**
 * For screens that lead to somebody's account elsewhere: browsers only let its window open right after the press. The code for
 * it comes once the screen is usable.
 */
export function useSocialLogin(): void {
  useEffect(() => void preload().catch(console.warn), []);
}
