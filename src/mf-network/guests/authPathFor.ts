import { ownPath } from '@/lib/address';

/** Where somebody signs up or in who then goes on to a place of the app. What is none leads on to nowhere. */
export function authPathFor(entrance: '/sign-up' | '/login', wanted: string): string {
  const place = ownPath(wanted);
  return place ? `${entrance}?redirect=${encodeURIComponent(place).replaceAll('%2F', '/')}` : entrance;
}
