import { session } from '@/services/session';
import { settings } from '@/services/settings';
import { LandingStore } from '@/stores/LandingStore';
import { NavigationStore } from '@/stores/NavigationStore';

/** Whoever is signed in and opens one of these is signed out. */
const WAY_OUT = /\/(logout|reset-password)$/;

/**
 * Nothing of the former user may stay on the screen, nor the log-in for somebody who is signed in: every tab that waited
 * for that goes on to its own place.
 */
export function followOtherTabs(): void {
  session.onChangeElsewhere(() => {
    const isLeft = Boolean(session.token);
    // Whoever was here finds the place again, and nobody else does.
    if (isLeft) LandingStore.interrupt();
    // The log-in leads on to the place that is kept, with an invitation to it. Loaded anew, a way out would throw out who has
    // just signed in.
    if (isLeft || NavigationStore.from || WAY_OUT.test(window.location.pathname)) {
      window.location.replace(`${settings.BASENAME}/login`);
    } else window.location.reload();
  });
}
