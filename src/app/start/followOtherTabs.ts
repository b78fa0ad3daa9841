import { session } from '@/services/session';
import { settings } from '@/services/settings';
import { NavigationStore } from '@/stores/NavigationStore';

/** Whoever is signed in and opens one of these is signed out. */
const WAY_OUT = /\/(logout|reset-password)$/;

/**
 * Nothing of the former user may stay on the screen, nor the log-in for somebody who is signed in: every tab that waited
 * for that goes on to its own place.
 */
export function followOtherTabs(): void {
  session.onChangeElsewhere(() => {
    const place = session.token ? '' : NavigationStore.from;
    // Loaded anew, a way out would throw out who has just signed in.
    if (place || WAY_OUT.test(window.location.pathname)) {
      window.location.replace(settings.BASENAME.replace(/\/$/, '') + (place || '/'));
    } else window.location.reload();
  });
}
