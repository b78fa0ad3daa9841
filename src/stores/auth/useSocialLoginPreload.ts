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
 * Preloads the social log-ins when the browser is idle: browsers only allow the provider's window to open
 * right after the click, so there is no time to load code then.
 */
export function useSocialLoginPreload(): void {
  useEffect(() => void preload().catch(console.warn), []);
}
