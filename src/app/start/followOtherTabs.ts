import { session } from '@/services/session';
import { settings } from '@/services/settings';

/** Whoever is signed in and opens one of these is signed out. */
const WAY_OUT = /\/(logout|reset-password)$/;

/** Nothing of the former user may stay on the screen, nor the log-in for somebody who is signed in. */
export function followOtherTabs(): void {
  session.onChangeElsewhere(() => {
    // Loaded anew, such an address would throw out who has just signed in.
    if (WAY_OUT.test(window.location.pathname)) window.location.replace(settings.BASENAME || '/');
    else window.location.reload();
  });
}
