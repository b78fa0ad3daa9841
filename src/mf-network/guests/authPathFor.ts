import { parseAppPath } from '@/lib/address';

/** Path of the login or sign-up page that redirects to `wanted` afterwards. Ignores URLs outside the app. */
export function authPathFor(entrance: '/sign-up' | '/login', wanted: string): string {
  const path = parseAppPath(wanted);
  return path ? `${entrance}?redirect=${encodeURIComponent(path).replaceAll('%2F', '/')}` : entrance;
}
