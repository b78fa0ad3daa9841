import { ownPath } from '@/lib/address';

/** Path of the login or sign-up page that redirects to `wanted` afterwards. Ignores URLs outside the app. */
export function authPathFor(entrance: '/sign-up' | '/login', wanted: string): string {
  const place = ownPath(wanted);
  return place ? `${entrance}?redirect=${encodeURIComponent(place).replaceAll('%2F', '/')}` : entrance;
}
