import { matchPath } from 'react-router';

/** Screens that bring their own header, or none. Each pattern covers the addresses below it too. */
const HEADERLESS_ROUTES = [
  '/post/:id',
  '/login',
  '/sign-up',
  '/sign-up_2',
  '/verify_email',
  '/verify-email',
  '/reset-password',
  '/promo/tracking',
  '/complete-sign-up',
  '/forgot-password',
  '/pin-login',
  '/pin-auth',
  '/disney-plus-landing',
  '/i/:inviteId/:sourceSystem',
];

export function isHeaderless(pathname: string): boolean {
  return HEADERLESS_ROUTES.some((path) => matchPath({ path, end: false }, pathname));
}
