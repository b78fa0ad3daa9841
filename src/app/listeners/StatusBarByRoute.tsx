import { StatusBar, Style } from '@capacitor/status-bar';
import { useEffect } from 'react';
import { useLocation } from 'react-router';
import { matchRow } from '@/lib/matchRow';

/** Pages that are white up to the edge, and those below them. */
const white = [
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

/** The phone's status bar has the colour of the page, or of the header that most have. */
export function StatusBarByRoute() {
  const color = matchRow({ path: white }, useLocation().pathname) ? '#FFFFFF' : '#EAE8FE';

  useEffect(() => {
    StatusBar.setStyle({ style: Style.Light }).catch(console.warn);
    StatusBar.setBackgroundColor({ color }).catch(console.warn);
  }, [color]);

  return null;
}
