import { parseAppPath } from '@/lib/urls';

/** Path of the login or sign-up page that redirects to `target` afterwards. Ignores URLs outside the app. */
export function authPathFor(authPage: '/sign-up' | '/login', target: string): string {
  const path = parseAppPath(target);
  return path ? `${authPage}?redirect=${encodeURIComponent(path).replaceAll('%2F', '/')}` : authPage;
}
