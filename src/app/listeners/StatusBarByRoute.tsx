import { StatusBar, Style } from '@capacitor/status-bar';
import { useEffect } from 'react';
import { useLocation } from 'react-router';
import { matchRow } from '@/lib/matchRow';

/** Pages with a white background, including their subpages. */
const whitePages = [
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

export function StatusBarByRoute() {
  const color = matchRow({ path: whitePages }, useLocation().pathname) ? '#FFFFFF' : '#EAE8FE';

  useEffect(() => {
    StatusBar.setStyle({ style: Style.Light }).catch(console.warn);
    StatusBar.setBackgroundColor({ color }).catch(console.warn);
  }, [color]);

  return null;
}
